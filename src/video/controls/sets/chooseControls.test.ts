import { adControls } from './adControls'
import { basicAdControls, dockedAdControls, dockOnlyAdControls, webAdControls } from './adSets'
import { chooseControls, type Situation } from './chooseControls'
import { ctvControls } from './ctvControls'
import { fullControls } from './fullControls'
import { dockedControlsMobileWeb, webAudioControls } from './webSets'

const PHONE: Situation = {
  adShowing: false,
  audio: false,
  operatedBy: 'finger',
  platform: 'android',
  settings: {},
  windowWidth: 412,
}
const PAGE: Situation = { ...PHONE, platform: 'web' }
const TELEVISION: Situation = { ...PHONE, operatedBy: 'remote' }
const GUIDE = { settings: { isShowingContentGuide: true } }
const AD = { adShowing: true }
const DOCKED = { isDocked: true }

test.each<[string, Situation, ReturnType<typeof chooseControls>]>([
  ['a phone', PHONE, fullControls],
  ['an ad on a phone', { ...PHONE, ...AD }, adControls],
  ['an ad in a corner', { ...PHONE, ...AD, overrideAndHideControls: true }, dockedAdControls],
  ['a page', PAGE, fullControls],
  ['a narrow window', { ...PAGE, ...DOCKED, windowWidth: 480 }, dockedControlsMobileWeb],
  ['its ad', { ...PAGE, ...AD, ...DOCKED }, dockedControlsMobileWeb],
  ['a wider window', { ...PAGE, ...DOCKED, windowWidth: 481 }, fullControls],
  ['an ad in a page', { ...PAGE, ...AD }, webAdControls],
  ['sound in a strip of a page', { ...PHONE, isSmallAudio: true }, webAudioControls],
  ['a television', TELEVISION, ctvControls],
  ['its guide', { ...TELEVISION, ...GUIDE }, ctvControls],
  ['its browser', { ...PAGE, isSmallAudio: true, operatedBy: 'remote' }, ctvControls],
  ['a guide over that', { ...TELEVISION, ...GUIDE, platform: 'web' }, undefined],
  ['what it only plays to be heard', { ...TELEVISION, audio: true }, undefined],
  [
    'what moves behind something else',
    { ...TELEVISION, settings: { isBackgroundPlayer: true } },
    undefined,
  ],
  [
    'an ad that a television plays itself',
    { ...TELEVISION, ...AD, platform: 'ios' },
    basicAdControls,
  ],
  ['an ad with controls of its own', { ...PHONE, ...AD, platform: 'ios' }, dockOnlyAdControls],
])('%s has its own controls, or none', (_name, situation, controls) =>
  expect(chooseControls(situation)).toBe(controls),
)
