/*
 * Picks the background colours of a card and its footer from the card's state flags. The rules are
 * ordered tables searched from the top, with a fallback colour when no row matches, so the order
 * of rows is part of the logic.
 */
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'

type Flag =
  | 'bench'
  | 'bye'
  | 'dark'
  | 'empty'
  | 'ingame'
  | 'postgame'
  | 'pregame'
  | 'recap'
  | 'reserve'
  | 'unsigned'

/** The states on which a card's colours depend. */
export type CardState = { readonly [Name in Flag]?: boolean | undefined }

/** The first row with a matching state gives the colour. */
type Looks = readonly (readonly [states: readonly Flag[], color: string])[]

/**
 * A row matches if at least one of its flags is true; a flag left out counts as false.
 */
const choose = (looks: Looks, card: CardState, otherwise: string) =>
  looks.find(([states]) => states.some((state) => card[state]))?.[1] ?? otherwise

const FLAT = rgba(COLORS.BLACK, 0.04)

/**
 * The lineup states come before the game states, so a bench player stays FLAT during the game
 * where a starter turns white.
 */
const CARDS: Looks = [
  [['bye', 'unsigned', 'bench', 'reserve', 'empty'], FLAT],
  [['pregame'], rgba(COLORS.WHITE, 0.35)],
  [['ingame'], COLORS.WHITE],
  [['postgame'], FLAT],
  [['recap'], rgba(COLORS.WHITE, 0.7)],
]

const CARDS_ON_DARK: Looks = [
  [['pregame', 'bench', 'bye', 'reserve', 'empty'], COLORS.DUNE],
  [['postgame'], COLORS.SHARK],
]

export const getCardColor = (card: CardState) =>
  card.dark ? choose(CARDS_ON_DARK, card, COLORS.MINE_SHAFT) : choose(CARDS, card, COLORS.WHITE)

const SHADE = rgba(COLORS.BLACK, 0.05)

/**
 * `dark` comes first and so overrides the other rows. A bench player before the game gets SHADE,
 * not the pregame tint.
 */
const FOOTERS: Looks = [
  [['dark'], rgba(COLORS.WHITE, 0.04)],
  [['bench', 'reserve'], SHADE],
  [['pregame'], rgba(COLORS.WHITE, 0.3)],
  [['recap'], FLAT],
]

export const getFooterColor = (card: CardState) => choose(FOOTERS, card, SHADE)
