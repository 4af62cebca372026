import type { Arrangement } from '../root/controlSet'
import type { ControlsInput } from '../root/controlsFacts'
import { adControls } from './adControls'
import { basicAdControls, dockedAdControls, dockOnlyAdControls, webAdControls } from './adSets'
import { ctvControls } from './ctvControls'
import { fullControls } from './fullControls'
import { dockedControlsMobileWeb, webAudioControls } from './webSets'

const MOBILE_DOCKING_WIDTH = 480

/** What the choice of a player's controls depends on. */
export interface Situation
  extends Pick<
    ControlsInput,
    'adShowing' | 'audio' | 'isDocked' | 'operatedBy' | 'platform' | 'settings'
  > {
  /** In a narrow window a docked player takes the whole width. */
  readonly windowWidth: number
  /** Audio in a small strip of a page. */
  readonly isSmallAudio?: boolean | undefined
  /** Hides the controls of an ad, for example in picture-in-picture. */
  readonly overrideAndHideControls?: boolean | undefined
}

interface Choice {
  readonly controls: Arrangement | undefined
  readonly when: (situation: Situation) => boolean | undefined
}

/** The first match decides. */
const CHOICES: readonly Choice[] = [
  {
    controls: dockedControlsMobileWeb,
    when: ({ isDocked, platform, windowWidth }) =>
      platform === 'web' && windowWidth <= MOBILE_DOCKING_WIDTH && isDocked,
  },
  {
    controls: dockedAdControls,
    when: ({ adShowing, overrideAndHideControls }) => adShowing && overrideAndHideControls,
  },
  { controls: webAdControls, when: ({ adShowing, platform }) => adShowing && platform === 'web' },
  {
    controls: basicAdControls,
    when: ({ adShowing, operatedBy, platform }) =>
      adShowing && platform === 'ios' && operatedBy === 'remote',
  },
  {
    controls: dockOnlyAdControls,
    when: ({ adShowing, platform }) => adShowing && platform === 'ios',
  },
  {
    controls: basicAdControls,
    when: ({ adShowing, operatedBy }) => adShowing && operatedBy === 'remote',
  },
  { controls: adControls, when: ({ adShowing }) => adShowing },
  {
    controls: webAudioControls,
    when: ({ isSmallAudio, operatedBy }) => operatedBy !== 'remote' && isSmallAudio,
  },
  // On televisions, audio and background videos have no controls. In a television's browser, a
  // video behind the content guide has none either.
  {
    controls: undefined,
    when: ({ audio, operatedBy, platform, settings }) =>
      operatedBy === 'remote' &&
      (audio ||
        settings.isBackgroundPlayer ||
        (settings.isShowingContentGuide && platform === 'web')),
  },
  { controls: ctvControls, when: ({ operatedBy }) => operatedBy === 'remote' },
  { controls: fullControls, when: () => true },
]

export const chooseControls = (situation: Situation): Arrangement | undefined =>
  CHOICES.find(({ when }) => when(situation))?.controls
