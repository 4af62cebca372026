import { View, type ViewProps } from 'react-native'
import { sectionHeaderStyles } from './styles'

interface Props extends ViewProps {
  readonly paddingHorizontal?: number | undefined
}

/** The row above a group of cards: a title at one end, controls at the other. */
export const SectionHeader = ({ paddingHorizontal = 0, style, ...row }: Props) => (
  <View
    testID="sectionHeader"
    {...row}
    style={[sectionHeaderStyles.container, { paddingHorizontal }, style]}
  />
)
