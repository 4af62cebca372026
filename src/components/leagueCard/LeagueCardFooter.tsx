/*
 * Renders the lower part of a league card as a stack of optional lines: a main button, a pair of
 * buttons, a picture, a detail text, a trophy with text and a toggle. Each line depends on its own
 * properties, so several can show together. The card asks `holdsControls` first, to decide whether
 * the footer may lie inside its pressable area.
 */
import { View } from 'react-native'
import { Button } from '../button/Button'
import { Image } from '../image/Image'
import { Text } from '../text/Text'
import { ToggleWithWords } from '../toggle/ToggleWithWords'
import { styles } from './styles'
import { Trophy } from './Trophy'

/** Each line of the footer only shows if all its properties are set. `urgent` can be left out. */
export interface LeagueCardFooterProps {
  readonly buttonText?: string | undefined
  /**
   * `holdsControls` looks at the handler alone, so setting it moves the footer out of the
   * pressable area even if `buttonText` is missing.
   */
  readonly onButtonPress?: (() => void) | undefined
  /** Highlights the button, such as while the draft room is open. */
  readonly urgent?: boolean | undefined
  readonly leftButtonText?: string | undefined
  readonly onLeftButtonPress?: (() => void) | undefined
  readonly rightButtonText?: string | undefined
  /**
   * `holdsControls` doesn't look at this one, because a pair that shows has a left handler as
   * well.
   */
  readonly onRightButtonPress?: (() => void) | undefined
  readonly imageUrl?: string | undefined
  readonly detailText?: string | undefined
  /** "first", "second" or "third". */
  readonly trophyIcon?: string | undefined
  /**
   * Needs some `trophyIcon` to show, but that may be a name without a picture.
   */
  readonly trophyText?: string | undefined
  readonly toggleLabelText?: string | undefined
  readonly toggleValue?: boolean | undefined
  readonly onToggleValueChange?: ((value: boolean) => void) | undefined
}

const ButtonPair = (props: LeagueCardFooterProps) => {
  const { leftButtonText, onLeftButtonPress, onRightButtonPress, rightButtonText } = props
  // One missing text or handler removes both buttons, so half a pair is never shown.
  if (!leftButtonText || !onLeftButtonPress || !rightButtonText || !onRightButtonPress) return null
  return (
    <View style={styles.buttonPair}>
      <View style={styles.half}>
        <Button accessibilityLabel={leftButtonText} onPress={onLeftButtonPress} text>
          {leftButtonText}
        </Button>
      </View>
      <View style={styles.half}>
        <Button accessibilityLabel={rightButtonText} onPress={onRightButtonPress} text>
          {rightButtonText}
        </Button>
      </View>
    </View>
  )
}

const ToggleLine = (props: LeagueCardFooterProps) => {
  const { onToggleValueChange, toggleLabelText, toggleValue } = props
  // The value is compared with `undefined` because `false` must still show the toggle, switched
  // off.
  if (!toggleLabelText || !onToggleValueChange || toggleValue === undefined) return null
  return (
    <View style={styles.toggle}>
      <ToggleWithWords
        accessibilityLabel={`${toggleLabelText} toggle`}
        onValueChange={onToggleValueChange}
        value={toggleValue}
      >
        <Text style={styles.toggleLabel}>{toggleLabelText}</Text>
      </ToggleWithWords>
    </View>
  )
}

/** Whether the footer has a button or a switch. */
export const holdsControls = (props: LeagueCardFooterProps) =>
  Boolean(props.onButtonPress || props.onLeftButtonPress || props.onToggleValueChange)

interface Props extends LeagueCardFooterProps {
  /**
   * The card derives it from `place`. Here it affects just the style of the detail text.
   */
  readonly isFinal: boolean
}

/**
 * A new kind of control in here must also be added to `holdsControls`, or the card would put it
 * inside the pressable area.
 */
export const LeagueCardFooter = ({ isFinal, ...props }: Props) => {
  // `props` stays whole apart from `isFinal`, so that `ButtonPair` and `ToggleLine` can pick their
  // own properties from it.
  const { buttonText, detailText, imageUrl, onButtonPress, trophyIcon, trophyText, urgent } = props
  return (
    <>
      {buttonText && onButtonPress ? (
        <Button accessibilityLabel={buttonText} onPress={onButtonPress} urgent={urgent}>
          {buttonText}
        </Button>
      ) : null}
      <ButtonPair {...props} />
      {imageUrl ? (
        <View style={styles.image}>
          <Image resizeMode="contain" source={imageUrl} style={styles.footerImage} />
        </View>
      ) : null}
      {detailText ? (
        <Text
          accessibilityLabel={detailText}
          style={[styles.detail, isFinal && styles.finalDetail]}
        >
          {detailText}
        </Text>
      ) : null}
      {trophyIcon && trophyText ? (
        <View style={styles.trophy}>
          <Trophy place={trophyIcon} size={18} />
          <Text style={styles.trophyText}>{trophyText}</Text>
        </View>
      ) : null}
      <ToggleLine {...props} />
    </>
  )
}
