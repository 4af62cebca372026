/*
 * Stacks a headline, a text and an optional button in one padded card. It keeps no state, so what
 * it shows follows from the props alone.
 */
import { StyleSheet } from 'react-native'
import { Button } from '../button/Button'
import { Card } from '../card/Card'
import { CardItem } from '../card/CardItem'
import { Text } from '../text/Text'
import { LETTERING } from '../theme/lettering'

interface Props {
  readonly cardHeadline: string
  readonly cardText: string
  /**
   * The button needs both this and `onButtonPress`. With only one of them, or with an empty text,
   * the footer is still rendered but holds no button. The text is also the button's accessibility
   * label.
   */
  readonly buttonText?: string | undefined
  readonly onButtonPress?: (() => void) | undefined
  /**
   * Has an effect only when the button is shown.
   */
  readonly disabled?: boolean | undefined
}

/** A card that leads to practice drafts. */
export const MockDraftCard = ({
  buttonText,
  cardHeadline,
  cardText,
  disabled,
  onButtonPress,
}: Props) => (
  <Card testID="mockDraftCard">
    <CardItem padding={12}>
      <CardItem header padding={4}>
        <Text accessibilityRole="header" style={styles.headline}>
          {cardHeadline}
        </Text>
      </CardItem>
      <CardItem body padding={4}>
        <Text sentences style={styles.text}>
          {cardText}
        </Text>
      </CardItem>
      <CardItem footer padding={4}>
        {buttonText && onButtonPress ? (
          <Button
            accessibilityLabel={buttonText}
            disabled={disabled}
            onPress={onButtonPress}
            tertiary
          >
            {buttonText}
          </Button>
        ) : null}
      </CardItem>
    </CardItem>
  </Card>
)

const styles = StyleSheet.create({
  headline: LETTERING.subheading,
  text: { ...LETTERING.text, marginBottom: 8 },
})
