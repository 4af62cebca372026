/*
 * Turns the flags of a place into the colours of its card. Frame, highlight and sections each have
 * a table of rules, and `choose` takes the first rule that matches, so the order of the rows is
 * their priority. The getters add the fallback where a table has none. The same two predicates,
 * `isWasted` and `isSpareWithoutGame`, feed the tables and `isAlarming`.
 */
import type { CardProps } from '@/components/card/Card'
import type { CardItemProps } from '@/components/card/CardItem'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'

type Flag =
  | 'bench'
  | 'bye'
  | 'cancelled'
  | 'empty'
  | 'ingame'
  | 'postdraft'
  | 'postgame'
  | 'pregame'
  | 'reserve'
  | 'selected'
  | 'starter'
  | 'zeroProjectedPts'

/** The states on which a card's colours depend. */
export type CardState = { readonly [Name in Flag]?: boolean | undefined }

/**
 * `look` may itself be undefined, which lets a row end the search without giving a colour.
 */
interface Look<Result, Input = CardState> {
  readonly when: (input: Input) => boolean | undefined
  readonly look: Result
}

/** The first row that matches gives the look. */
const choose = <Result, Input>(looks: readonly Look<Result, Input>[], input: Input) =>
  looks.find(({ when }) => when(input))?.look

const ALARM = rgba(COLORS.TRINIDAD, 0.4)

/** A place among the starters from which no points are expected. */
const isWasted = ({ bye, cancelled, empty, starter, zeroProjectedPts }: CardState) =>
  starter && (bye || cancelled || empty || zeroProjectedPts)

/**
 * Unlike `isWasted`, this ignores a projection of zero: a player on the bench isn't counted on for
 * points.
 */
const isSpareWithoutGame = ({ bench, bye, cancelled, reserve }: CardState) =>
  (bench || reserve) && (bye || cancelled)

/** Whether the line about the game has a red background. */
export const isAlarming = (card: CardState) =>
  Boolean(!card.postgame && !card.selected && (isWasted(card) || isSpareWithoutGame(card)))

type Frame = Pick<CardProps, 'backgroundColor' | 'raised' | 'shadowColor' | 'shadowOpacity'>

const FRAMES: readonly Look<Frame>[] = [
  { when: ({ selected }) => selected, look: { backgroundColor: COLORS.WHITE, raised: true } },
  {
    // Stands above the rows for live games and wasted places, so a starter on a bye turns grey,
    // not red, once the week is over.
    when: ({ bench, postgame, reserve }) => bench || reserve || postgame,
    look: { backgroundColor: rgba(COLORS.BLACK, 0.04), raised: false },
  },
  {
    // Stands above `isWasted`, so a starter projected at zero loses the red shadow when his game
    // begins, though `HIGHLIGHTS` still gives him the red highlight.
    when: ({ ingame, starter }) => starter && ingame,
    look: { backgroundColor: rgba(COLORS.WHITE, 0.35), raised: true },
  },
  { when: ({ postdraft }) => !postdraft, look: { backgroundColor: rgba(COLORS.WHITE, 0.04) } },
  { when: isWasted, look: { shadowColor: COLORS.TRINIDAD, shadowOpacity: 0.64 } },
]

export const getFrame = (card: CardState): Frame => choose(FRAMES, card) ?? { raised: true }

/** Darkens the cards of a league that hasn't drafted yet. */
export const getTint = ({ ingame, postdraft, postgame }: CardState) =>
  ingame || postgame || postdraft ? undefined : rgba(COLORS.BLACK, 0.04)

/**
 * The `postgame` row looks redundant, but it stops the search before `isWasted`. Without it, a
 * starter on a bye would stay red after the week.
 */
const HIGHLIGHTS: readonly Look<string | undefined>[] = [
  { when: ({ selected }) => selected, look: rgba(COLORS.CERULEAN, 0.16) },
  { when: ({ postgame }) => postgame, look: undefined },
  { when: isWasted, look: ALARM },
]

export const getHighlight = (card: CardState) => choose(HIGHLIGHTS, card)

export type Section = Pick<CardItemProps, 'body' | 'footer' | 'header'>

const SHADE = rgba(COLORS.BLACK, 0.03)

/**
 * No row tests `footer`: a footer gets its colour from the state rows or from the fallback. The
 * body is transparent in every state, so these rows must stay below it.
 */
const SECTIONS: readonly Look<string, CardState & Section>[] = [
  { when: ({ header, selected }) => header && selected, look: COLORS.ICEBERG },
  { when: ({ body }) => body, look: COLORS.TRANSPARENT },
  { when: ({ postgame }) => postgame, look: SHADE },
  { when: isSpareWithoutGame, look: ALARM },
  { when: ({ ingame, starter }) => starter && ingame, look: rgba(COLORS.WHITE, 0.3) },
]

export const getSectionColor = (card: CardState, { body, footer, header }: Section) =>
  choose(SECTIONS, { ...card, body, footer, header }) ?? SHADE
