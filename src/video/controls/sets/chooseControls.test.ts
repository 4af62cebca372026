/*
 * Runs `chooseControls` against a table of situations, each paired with the arrangement it must
 * return, or `undefined` for no controls. The situations are spread from a few bases, so a row
 * names just what differs. Several rows match more than one choice and thereby pin down the order
 * of the choices.
 */
import { adControls } from './adControls'
import { basicAdControls, dockedAdControls, dockOnlyAdControls, webAdControls } from './adSets'
import { chooseControls, type Situation } from './chooseControls'
import { ctvControls } from './ctvControls'
import { fullControls } from './fullControls'
import { dockedControlsMobileWeb, webAudioControls } from './webSets'

/**
 * The base of all the situations. Its width of 412 is below the docking limit of 480, so a docked
 * `PAGE` counts as narrow unless a row sets another width.
 */
const PHONE: Situation = {
  adShowing: false,
  audio: false,
  operatedBy: 'finger',
  platform: 'android',
  settings: {},
  windowWidth: 412,
}
const PAGE: Situation = { ...PHONE, platform: 'web' }
/**
 * The platform stays "android"; the remote control alone makes this a television.
 */
const TELEVISION: Situation = { ...PHONE, operatedBy: 'remote' }
/**
 * Spreading this replaces the whole `settings` object and doesn't merge into it.
 */
const GUIDE = { settings: { isShowingContentGuide: true } }
const AD = { adShowing: true }
const DOCKED = { isDocked: true }

// `toBe` compares identity, so an equal copy of an arrangement would fail. The widths 480 and 481
// check both sides of the limit, which itself still counts as narrow.
test.each<[string, Situation, ReturnType<typeof chooseControls>]>([
  ['a phone', PHONE, fullControls],
  ['an ad on a phone', { ...PHONE, ...AD }, adControls],
  [
    'an ad in picture-in-picture',
    { ...PHONE, ...AD, overrideAndHideControls: true },
    dockedAdControls,
  ],
  ['a web page', PAGE, fullControls],
  [
    'a docked player in a narrow window',
    { ...PAGE, ...DOCKED, windowWidth: 480 },
    dockedControlsMobileWeb,
  ],
  ['an ad docked in a narrow window', { ...PAGE, ...AD, ...DOCKED }, dockedControlsMobileWeb],
  ['a docked player in a wider window', { ...PAGE, ...DOCKED, windowWidth: 481 }, fullControls],
  ['an ad in a web page', { ...PAGE, ...AD }, webAdControls],
  ['audio in a small strip', { ...PHONE, isSmallAudio: true }, webAudioControls],
  ['a television', TELEVISION, ctvControls],
  ['a television’s guide', { ...TELEVISION, ...GUIDE }, ctvControls],
  ['a television’s browser', { ...PAGE, isSmallAudio: true, operatedBy: 'remote' }, ctvControls],
  ['a guide in a television’s browser', { ...TELEVISION, ...GUIDE, platform: 'web' }, undefined],
  ['audio on a television', { ...TELEVISION, audio: true }, undefined],
  [
    'a background video on a television',
    { ...TELEVISION, settings: { isBackgroundPlayer: true } },
    undefined,
  ],
  ['an ad on an iOS television', { ...TELEVISION, ...AD, platform: 'ios' }, basicAdControls],
  ['an ad on an iOS phone', { ...PHONE, ...AD, platform: 'ios' }, dockOnlyAdControls],
])('%s has the right controls, or none', (_name, situation, controls) =>
  expect(chooseControls(situation)).toBe(controls),
)
