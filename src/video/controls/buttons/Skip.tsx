/*
 * Turns a direction into one of two fixed looks for `RoundButton`; the press handler comes from
 * the caller, who has to know the direction itself.
 */
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import { CONTROLS_SKIP_BACKWARD, CONTROLS_SKIP_FORWARD } from '../../framework/testIds'
import type { ControlButtonProps } from './ControlButton'
import { RoundButton } from './RoundButton'

const { SKIP_BACKWARD, SKIP_FORWARD } = FRAMEWORK_TYPES.CONTROLS

/**
 * The keys are also the values that `direction` accepts. Each look is spread after the caller's
 * props, so its icon, label and ids can't be replaced from outside.
 */
const LOOKS = {
  backward: {
    glyph: ICON_TYPES.SKIP_PREVIOUS,
    label: 'Skip Backward',
    nativeID: SKIP_BACKWARD,
    testID: CONTROLS_SKIP_BACKWARD,
  },
  forward: {
    glyph: ICON_TYPES.SKIP_NEXT,
    label: 'Skip Forward',
    nativeID: SKIP_FORWARD,
    testID: CONTROLS_SKIP_FORWARD,
  },
} as const

interface Props extends ControlButtonProps {
  readonly direction?: keyof typeof LOOKS | undefined
}

/** Skips to the previous or next video of the playlist. */
export const Skip = ({ direction = 'forward', ...button }: Props) => (
  <RoundButton {...button} {...LOOKS[direction]} />
)
