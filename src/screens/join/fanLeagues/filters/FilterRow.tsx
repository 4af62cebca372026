/*
 * Lays out one filter as a pressable row, with its title and optional description next to its
 * control.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { ChoiceRow } from '../../ChoiceRow'

interface Props {
  readonly description?: string | undefined
  /**
   * The control in `children` has its own handler. `DraftFormatFilter` and `RuleChoices` give it
   * the same function, so that row and control act alike.
   */
  readonly onPress: () => void
  readonly title: string
}

/** A filter with its description. `children` is the checkbox or radio button. */
export const FilterRow = ({ children, description, onPress, title }: PropsWithChildren<Props>) => (
  <ChoiceRow onPress={onPress}>
    <View style={styles.texts}>
      <ListItemTitle>{title}</ListItemTitle>
      {description ? <ListItemSubtitle>{description}</ListItemSubtitle> : null}
    </View>
    {children}
  </ChoiceRow>
)

/**
 * Lets the texts take the space that the control leaves free.
 */
const styles = StyleSheet.create({ texts: { flex: 1 } })
