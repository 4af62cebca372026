import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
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

const subheadStyles = StyleSheet.create({
  text: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 14,
    letterSpacing: 0.3,
  },
  dark: { color: COLORS.SILVER },
})
