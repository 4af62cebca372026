/*
 * Checks which card and footer colour each combination of states gives. Rows with two or more
 * flags matter most, since they pin down which state wins.
 */
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { type CardState, getCardColor, getFooterColor } from './matchupCardLook'

const flat = rgba(COLORS.BLACK, 0.04)
const shade = rgba(COLORS.BLACK, 0.05)
const onDark = rgba(COLORS.WHITE, 0.04)

// Each row holds a name, the flags, the card's colour and the footer's. A bye beats `pregame` on
// the card but leaves the footer's pregame colour alone; on dark, `empty` beats `postgame`, giving
// DUNE and not SHARK.
test.each<[string, CardState, string, string]>([
  ['a starter during the game', { ingame: true }, COLORS.WHITE, shade],
  ['a bench player during the game', { bench: true, ingame: true }, flat, shade],
  [
    'a starter before the game',
    { pregame: true },
    rgba(COLORS.WHITE, 0.35),
    rgba(COLORS.WHITE, 0.3),
  ],
  ['a player with a bye', { bye: true, pregame: true }, flat, rgba(COLORS.WHITE, 0.3)],
  ['a starter after the game', { postgame: true }, flat, shade],
  ['a player in the recap', { recap: true }, rgba(COLORS.WHITE, 0.7), flat],
  ['a starter during the game, on dark', { dark: true, ingame: true }, COLORS.MINE_SHAFT, onDark],
  ['an empty place on dark', { dark: true, empty: true, postgame: true }, COLORS.DUNE, onDark],
  ['a starter after the game, on dark', { dark: true, postgame: true }, COLORS.SHARK, onDark],
])('the colours of the card for %s', (_name, card, color, footerColor) => {
  expect([getCardColor(card), getFooterColor(card)]).toEqual([color, footerColor])
})
