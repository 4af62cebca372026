import { HeaderTextButton } from '@/components/header/HeaderTextButton'

interface Props {
  /** Missing until the editor has loaded. */
  readonly onPress: (() => void) | undefined
}

export const SaveButton = ({ onPress }: Props) => (
  <HeaderTextButton accessibilityLabel="Save" onPress={() => onPress?.()} text="SAVE" />
)
