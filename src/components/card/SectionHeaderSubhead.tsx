/*
 * A smaller section heading: `SectionHeading` with the label lettering and a choice of two colors.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import { SectionHeading, type SectionHeadingProps } from './SectionHeading'

interface Props extends SectionHeadingProps {
  readonly dark?: boolean | undefined
}

export const SectionHeaderSubhead = ({ dark, ...heading }: PropsWithChildren<Props>) => (
  <SectionHeading
    {...heading}
    style={[subheadStyles.text, dark && subheadStyles.dark]}
    testID="sectionHeaderSubhead"
  />
)

/**
 * In `text`, the color and spacing come after the spread so that they win over `LETTERING.label`.
 * `dark` changes only the color, and must stay last in the style array.
 */
const subheadStyles = StyleSheet.create({
  text: {
    ...LETTERING.label,
    // On the grey panels behind benches, SCORPION would have a contrast of only 4 to 1.
    color: COLORS.TUNDORA,
    letterSpacing: 0.3,
  },
  dark: { color: COLORS.SILVER },
})
