import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { navigationStyles } from '@/components/header/navigationStyles'

interface Props {
  /** Absent until the editor has something to save. */
  readonly onPress: (() => void) | undefined
}

export const SaveButton = ({ onPress }: Props) => (
  <View style={navigationStyles.saveButtonContainer}>
    <Button accessibilityLabel="Save" onPress={() => onPress?.()} text>
      SAVE
    </Button>
  </View>
)
