/*
 * The main heading of a section: `SectionHeading` with fixed lettering, color and test ID.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import { SectionHeading, type SectionHeadingProps } from './SectionHeading'

export const SectionHeaderTitle = (props: PropsWithChildren<SectionHeadingProps>) => (
  <SectionHeading {...props} style={titleStyles.text} testID="sectionHeaderTitle" />
)

/**
 * The values after the spread take precedence over those in `LETTERING.subheading`.
 */
const titleStyles = StyleSheet.create({
  text: {
    ...LETTERING.subheading,
    color: COLORS.MINE_SHAFT,
    letterSpacing: 1.1,
  },
})
