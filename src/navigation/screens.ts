import { COMMISSIONER_SCREENS } from './areas/commissioner'
import { DRAFT_ROOM, DRAFT_SCREENS } from './areas/draft'
import { HOME_SCREENS } from './areas/home'
import { JOIN_SCREENS } from './areas/join'
import { LEAGUE_SCREENS } from './areas/league'
import { PLAYER_SCREENS } from './areas/players'
import { PREMIUM_SCREENS } from './areas/premium'
import { SETTINGS_SCREENS } from './areas/settings'
import { TEAM_SCREENS } from './areas/team'
import { TRADE_SCREENS } from './areas/trades'
import { WATCH_SCREENS } from './areas/watch'
import { NAVIGATORS, type Stack, type Tab } from './navigators'
import type { ScreenRow } from './screenTable'

export { NAVIGATORS }

export const SCREENS = {
  ...HOME_SCREENS,
  ...LEAGUE_SCREENS,
  ...TEAM_SCREENS,
  ...PLAYER_SCREENS,
  ...TRADE_SCREENS,
  ...PREMIUM_SCREENS,
  ...JOIN_SCREENS,
  ...COMMISSIONER_SCREENS,
  ...DRAFT_SCREENS,
  ...WATCH_SCREENS,
  ...SETTINGS_SCREENS,
}

type Screen = (typeof SCREENS)[keyof typeof SCREENS]

/** The route name of a screen. `NAVIGATORS` has those of tabs and flows. */
export type ScreenKey = Screen['KEY']

/** Route name → row, for every screen that can be opened. */
export type ScreenRows = {
  readonly [Row in Screen | typeof DRAFT_ROOM as Row['in'] extends readonly []
    ? never
    : Row['KEY']]: Row
}

/** The route names of the screens that a stack holds. */
export type ScreenIn<Holder extends Stack> = {
  [Key in keyof ScreenRows]: Holder extends ScreenRows[Key]['in'][number] ? Key : never
}[keyof ScreenRows]

interface KeyedRow extends ScreenRow {
  readonly KEY: ScreenKey
}

const ROWS: readonly KeyedRow[] = Object.values(SCREENS)

export const findScreen = (name: string) => ROWS.find(({ KEY }) => KEY === name)

/** The row of a screen or of the draft room, the only navigator with parameters. */
export const findRow = (name: string): ScreenRow | undefined =>
  name === DRAFT_ROOM.KEY ? DRAFT_ROOM : findScreen(name)

export const screensIn = (stack: Stack) =>
  ROWS.filter((row) => row.in.includes(stack)).map(({ KEY }) => KEY)

/** Whether a screen, a flow or the tabs open only with a selected league. */
export const needsLeague = (name: string) =>
  name === NAVIGATORS.APP ||
  ROWS.some((row) => row.needsLeague && [row.KEY, ...row.in].some((route) => route === name))

export const firstScreenIn = (tab: Tab) =>
  ROWS.find((row) => row.in[0] === tab)?.KEY ?? SCREENS.HOME.KEY
