import { View, type ViewProps } from 'react-native'
import { sectionHeaderStyles } from './styles'

interface Props extends ViewProps {
  readonly paddingHorizontal?: number | undefined
}

/** The row above a group of cards, with a title on the left and controls on the right. */
export const SectionHeader = ({ paddingHorizontal = 0, style, ...row }: Props) => (
  <View
    testID="sectionHeader"
    {...row}
    style={[sectionHeaderStyles.container, { paddingHorizontal }, style]}
  />
)
