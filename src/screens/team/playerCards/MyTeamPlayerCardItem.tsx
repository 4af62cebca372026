import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { type CardState, getSectionColor, type Section } from './cardLook'

interface Props extends Section {
  /** The state of the place, which gives the section its colour. */
  readonly card: CardState
}

/** A section of a player's card: a row as wide as the card. */
export const MyTeamPlayerCardItem = ({ card, children, ...section }: PropsWithChildren<Props>) => (
  <View
    style={[
      styles.row,
      section.body && styles.body,
      section.footer && styles.footer,
      section.header && styles.header,
      { backgroundColor: getSectionColor(card, section) },
    ]}
  >
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  body: { minHeight: 72, padding: 8 },
  footer: { minHeight: 24, paddingHorizontal: 8 },
  header: { height: 40 },
})
