import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { SectionHeading, type SectionHeadingProps } from './SectionHeading'

export const SectionHeaderTitle = (props: PropsWithChildren<SectionHeadingProps>) => (
  <SectionHeading {...props} style={titleStyles.text} testID="sectionHeaderTitle" />
)

const titleStyles = StyleSheet.create({
  text: {
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 16,
    letterSpacing: 1.1,
  },
})
