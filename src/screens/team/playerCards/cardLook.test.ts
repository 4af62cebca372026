/*
 * Checks the colours of a card state by state, as a table. Each row gives a name, the flags that
 * are set, and the expected frame, highlight and footer colour; whether the card is alarming is
 * derived from the last two.
 */
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { type CardState, getFrame, getHighlight, getSectionColor, isAlarming } from './cardLook'

const RED = rgba(COLORS.TRINIDAD, 0.4)
const SHADE = rgba(COLORS.BLACK, 0.03)
/**
 * The frame shared by the bench, the reserve and every starter whose week is over.
 */
const GREY = { backgroundColor: rgba(COLORS.BLACK, 0.04), raised: false }
const ALARM = { shadowColor: COLORS.TRINIDAD, shadowOpacity: 0.64 }
/**
 * What `getFrame` falls back on when no row of its table matches.
 */
const CALM = { raised: true }

test.each<[string, CardState, object, string | undefined, string]>([
  ['a starter before the game', { pregame: true, starter: true }, CALM, undefined, SHADE],
  ['a starter on a bye', { bye: true, starter: true }, ALARM, RED, SHADE],
  ['an empty starter place', { empty: true, starter: true }, ALARM, RED, SHADE],
  [
    'a starter who is projected to score nothing',
    { starter: true, zeroProjectedPts: true },
    ALARM,
    RED,
    SHADE,
  ],
  [
    'a starter on a bye after the week',
    { bye: true, postgame: true, starter: true },
    GREY,
    undefined,
    SHADE,
  ],
  ['a player on the bench', { bench: true, zeroProjectedPts: true }, GREY, undefined, SHADE],
  [
    'a reserve player whose game is cancelled',
    { cancelled: true, reserve: true },
    GREY,
    undefined,
    RED,
  ],
  [
    'a starter during the game',
    { ingame: true, starter: true },
    { backgroundColor: rgba(COLORS.WHITE, 0.35), raised: true },
    undefined,
    rgba(COLORS.WHITE, 0.3),
  ],
  [
    'the player being moved',
    { bench: true, selected: true },
    { backgroundColor: COLORS.WHITE, raised: true },
    rgba(COLORS.CERULEAN, 0.16),
    SHADE,
  ],
])('%s has the right colours', (_name, state, frame, highlight, footer) => {
  // Without `postdraft`, a calm starter would get the frame of a league that hasn't drafted.
  const card = { postdraft: true, ...state }
  expect(getFrame(card)).toEqual(frame)
  expect(getHighlight(card)).toBe(highlight)
  expect(getSectionColor(card, { footer: true })).toBe(footer)
  // Red in either place must go with an alarming card: a starter on a bye has it in the highlight,
  // a cancelled reserve player in the footer.
  expect(isAlarming(card)).toBe([highlight, footer].includes(RED))
})
