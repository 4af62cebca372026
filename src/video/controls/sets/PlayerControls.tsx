/*
 * Fills in the input device, platform and window width where the props leave them out, asks
 * `chooseControls` for an arrangement and hands it to `Controls`. Without an arrangement, nothing
 * is drawn.
 */
import { isTelevision, platformName, windowSize } from '@/platform/system/device'
import { hasMouse } from '@/platform/system/mouse'
import type { ControlsProps } from '../controlsProps'
import { Controls } from '../root/Controls'
import { chooseControls, type Situation } from './chooseControls'

interface Props
  extends ControlsProps,
    Partial<Omit<Situation, keyof ControlsProps | 'settings'>>,
    Pick<Situation, 'settings'> {}

const usualHand = () => {
  if (isTelevision) return 'remote'
  return hasMouse() ? 'mouse' : 'finger'
}

/** The controls that match the video, the device and how the user operates it. */
export const PlayerControls = (props: Props) => {
  // These three serve only the choice. Taken out of `given`, they don't reach `Controls`.
  const {
    isSmallAudio,
    overrideAndHideControls,
    windowWidth = windowSize().width,
    ...given
  } = props
  // The defaults also replace an explicit `undefined`, because both values are written after
  // `given` in the spread below.
  const { operatedBy = usualHand(), platform = platformName } = props
  const player = { ...given, operatedBy, platform }
  const controls = chooseControls({ ...player, isSmallAudio, overrideAndHideControls, windowWidth })
  if (!controls) return null
  const { renderFullScreenPortalContainer: contain } = player.settings
  const drawn = <Controls {...player} controls={controls} />
  return player.fullscreen && contain ? contain(drawn) : drawn
}
