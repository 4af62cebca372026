/*
 * Shows a value it doesn't own: a press on either button only calls `onStepDown` or `onStepUp`,
 * and the number changes once the caller passes a new `value`. The caller also sets the range, by
 * disabling a button at its end.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { fingertip } from '@/platform/views/fingertip'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

interface StepProps {
  readonly accessibilityLabel: string
  readonly disabled?: boolean | undefined
  readonly icon: string
  readonly onPress: () => void
  readonly testID?: string
}

/**
 * `onPress` is wrapped so that the press event doesn't reach the callback, which takes no
 * arguments. A disabled button also changes its icon's colour, and a missing flag counts as
 * enabled.
 */
const Step = ({ accessibilityLabel, disabled = false, icon, onPress, testID }: StepProps) => (
  <TouchableOpacity
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="button"
    disabled={disabled}
    {...fingertip(STEP)}
    onPress={() => onPress()}
    style={styles.step}
    testID={testID}
  >
    <Icon color={disabled ? COLORS.CARARRA : COLORS.CERULEAN} name={icon} size={24} />
  </TouchableOpacity>
)

interface Props {
  readonly value: number
  readonly onStepDown: () => void
  readonly onStepUp: () => void
  readonly stepDownDisabled?: boolean | undefined
  readonly stepUpDisabled?: boolean | undefined
}

/** A number between two buttons that change it. */
export const Stepper = ({
  onStepDown,
  onStepUp,
  stepDownDisabled,
  stepUpDisabled,
  value,
}: Props) => (
  <View style={styles.row} testID="stepper">
    <Step
      accessibilityLabel="Fewer"
      disabled={stepDownDisabled}
      icon={ICON_TYPES.VUZAZAD_REMOVE}
      onPress={onStepDown}
      testID="stepDown"
    />
    <Text accessibilityLiveRegion="polite" style={styles.value} testID="stepperValue">
      {value}
    </Text>
    <Step
      accessibilityLabel="More"
      disabled={stepUpDisabled}
      icon={ICON_TYPES.VUZAZAD_ADD}
      onPress={onStepUp}
    />
  </View>
)

/**
 * Both the drawn button and `fingertip` use this size, so they change together. The radius of 16
 * in `styles.step` is half of it, which makes the button round.
 */
const STEP = { height: 32, width: 32 }

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  step: {
    ...STEP,
    alignItems: 'center',
    borderColor: COLORS.CARARRA,
    borderRadius: 16,
    borderWidth: 2,
    justifyContent: 'center',
  },
  value: {
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    letterSpacing: 1,
    marginHorizontal: 8,
  },
})
