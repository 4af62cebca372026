import { StyleSheet } from 'react-native'
import { Button } from '../button/Button'
import { Card } from '../card/Card'
import { CardItem } from '../card/CardItem'
import { Text } from '../text/Text'
import { LETTERING } from '../theme/lettering'

interface Props {
  readonly cardHeadline: string
  readonly cardText: string
  readonly buttonText?: string | undefined
  readonly onButtonPress?: (() => void) | undefined
  readonly disabled?: boolean | undefined
}

/** The way to the practice drafts. */
export const MockDraftCard = ({
  buttonText,
  cardHeadline,
  cardText,
  disabled,
  onButtonPress,
}: Props) => (
  <Card testID="mockDraftCard">
    <CardItem header>
      <Text style={styles.headline}>{cardHeadline}</Text>
    </CardItem>
    <CardItem body>
      <Text>{cardText}</Text>
    </CardItem>
    <CardItem footer>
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
  </Card>
)

const styles = StyleSheet.create({
  headline: LETTERING.subheading,
})
