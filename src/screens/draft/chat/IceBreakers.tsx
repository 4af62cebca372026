/*
 * Fills an empty chat with a notice and a button for each suggested message. A press hands the
 * suggestion's text to `onPress`, and the caller does the sending.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { EmptyList } from '@/components/table/EmptyList'
import { COLORS } from '@/components/theme/colors'

interface Props {
  readonly onPress: (text: string) => void
}

/**
 * `text` is the button's caption, the message that is sent and the React key, so it has to be
 * unique. The other properties go to `Button` as they are, so a screen reader gets the label
 * instead of the caption.
 */
const ICE_BREAKERS = [
  {
    accessibilityHint: 'send Who else loves draft day message',
    accessibilityLabel: 'Who else loves draft day default message',
    text: 'Who else loves draft day?',
  },
  {
    accessibilityHint: "send How's everyone doing message",
    accessibilityLabel: "How's everyone doing default message",
    text: "How's everyone doing?",
  },
] as const

/** Suggests first messages for an empty chat. */
export const IceBreakers = ({ onPress }: Props) => (
  <>
    <EmptyList
      body="Type the first message or choose one of the ice breakers below."
      header="No one is talking"
      iconColor={COLORS.SILVER}
      iconName={ICON_TYPES.VUZAZAD_CHAT}
      iconSize={118}
    />
    {ICE_BREAKERS.map(({ text, ...names }) => (
      <View key={text} style={styles.button}>
        <Button {...names} onPress={() => onPress(text)} text>
          {text}
        </Button>
      </View>
    ))}
  </>
)

/**
 * The buttons shrink in a narrow space: where 280 is available, they are 280 wide instead of 296.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginBottom: 16, maxWidth: '100%', width: 296 },
})
