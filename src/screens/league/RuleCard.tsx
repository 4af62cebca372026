/*
 * Lays out a titled card whose child rules sit in the expandable body below the header.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { ExpandableCard } from '@/components/expandableCard/ExpandableCard'
import { ExpandableCardBody } from '@/components/expandableCard/ExpandableCardBody'
import { ExpandableCardHeader } from '@/components/expandableCard/ExpandableCardHeader'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'

interface Props {
  readonly title: string
}

/** A group of rules that opens with a tap on its title. */
export const RuleCard = ({ children, title }: PropsWithChildren<Props>) => (
  <ExpandableCard>
    <ExpandableCardHeader>
      <Text style={styles.title}>{title}</Text>
    </ExpandableCardHeader>
    <ExpandableCardBody>
      <View style={styles.rules}>{children}</View>
    </ExpandableCardBody>
  </ExpandableCard>
)

/**
 * The title already has 16 of padding below it, so `paddingTop: 0` overrides the 16 from `padding`
 * for that side. Otherwise the space above the first rule would be 32.
 */
const styles = StyleSheet.create({
  title: { ...LETTERING.subheading, padding: 16 },
  rules: { gap: 16, padding: 16, paddingTop: 0 },
})
