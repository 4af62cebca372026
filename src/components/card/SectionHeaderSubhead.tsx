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

const subheadStyles = StyleSheet.create({
  text: {
    ...LETTERING.label,
    color: COLORS.TUNDORA,
    letterSpacing: 0.3,
  },
  dark: { color: COLORS.SILVER },
})
