/*
 * Runs every export of the module on each listed mode, so a new export is checked too. The
 * expected names must be in alphabetical order.
 */
import { DISPLAY_MODE } from '@/video/broadcast'
import * as predicates from './displayModes'

test.each([
  [DISPLAY_MODE.DOCKED, ['isDocked']],
  [DISPLAY_MODE.HERO, ['isHero', 'isHeroPlayer']],
  [DISPLAY_MODE.INLINE_JS, ['isInlineJS']],
  [DISPLAY_MODE.VERTICAL, ['isHeroPlayer', 'isVertical']],
  [undefined, []],
])('for the mode "%s", only %j are true', (mode, names) => {
  const isTrue = Object.entries(predicates).filter(([, predicate]) => predicate(mode))
  expect(isTrue.map(([name]) => name).sort()).toEqual(names)
})
