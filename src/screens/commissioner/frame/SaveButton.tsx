import { HeaderTextButton } from '@/components/header/HeaderTextButton'

interface Props {
  /** Absent until the editor has something to save. */
  readonly onPress: (() => void) | undefined
}

export const SaveButton = ({ onPress }: Props) => (
  <HeaderTextButton accessibilityLabel="Save" onPress={() => onPress?.()} text="SAVE" />
)
