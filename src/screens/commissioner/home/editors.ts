import type { PlainRoute } from '@/navigation/jumps'
import { SCREENS } from '@/navigation/screens'

/** Tab → titles and routes of its editors. */
export const EDITORS: Readonly<
  Record<string, readonly (readonly [title: string, route: PlainRoute])[]>
> = {
  league: [
    ['League Info', SCREENS.COMMISSIONER_TOOLS_LEAGUE_INFO.KEY],
    ['Scoring', SCREENS.COMMISSIONER_TOOLS_SCORING.KEY],
    ['Waivers, Adds, Trades', SCREENS.COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES.KEY],
    ['Playoffs & Ties', SCREENS.COMMISSIONER_TOOLS_PLAYOFFS_AND_TIES.KEY],
    ['Divisions', SCREENS.COMMISSIONER_TOOLS_DIVISIONS.KEY],
    ['Teams', SCREENS.COMMISSIONER_TOOLS_TEAMS.KEY],
    ['Managers & Co-Managers', SCREENS.COMMISSIONER_TOOLS_MANAGERS_COMANAGERS.KEY],
  ],
  draft: [['Draft Settings', SCREENS.COMMISSIONER_TOOLS_DRAFT_SETTINGS.KEY]],
  rosters: [['Keeper Settings', SCREENS.COMMISSIONER_TOOLS_KEEPER_SETTINGS.KEY]],
}
