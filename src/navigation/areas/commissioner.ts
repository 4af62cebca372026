/*
 * Describes the commissioner screens as constant data: a row gives a screen's key, its title, the
 * navigators that hold it and, where it takes some, its parameters. Nothing here opens a screen;
 * the table is checked against the shared row type and exported for other modules to read. Most
 * rows point to one shared navigator list, while the last two belong to the root.
 */
import { NAVIGATORS, ROOT } from '../navigators'
import { text } from '../params'
import type { ScreenTable } from '../screenTable'

/**
 * This needs its own `as const`: the one on the table below does not reach into a variable, so
 * without it the type would be a mutable array of unknown length. Rows share this one list, so a
 * navigator added here is added to every row that names it.
 */
const TOOLS = [NAVIGATORS.COMMISSIONER_TOOLS] as const

/**
 * `satisfies` checks the rows but keeps their literal types, which a plain `: ScreenTable`
 * annotation would widen. Among the rows in `TOOLS` only the entry screen sets `needsLeague`; the
 * two in `ROOT` each set it themselves.
 */
export const COMMISSIONER_SCREENS = {
  COMMISSIONER_TOOLS: {
    KEY: 'commissioner-tools',
    TITLE: 'Commissioner Tools',
    in: TOOLS,
    needsLeague: true,
  },
  COMMISSIONER_TOOLS_LEAGUE_INFO: {
    KEY: 'commissioner-tools-league-info',
    TITLE: 'League Info',
    in: TOOLS,
  },
  COMMISSIONER_TOOLS_LEARN_MORE: {
    KEY: 'commissioner-tools-learn-more',
    TITLE: 'Learn More',
    in: TOOLS,
    params: { topic: text },
  },
  COMMISSIONER_TOOLS_DIVISIONS: {
    KEY: 'commissioner-tools-divisions',
    TITLE: 'Divisions',
    in: TOOLS,
  },
  COMMISSIONER_TOOLS_DRAFT_SETTINGS: {
    KEY: 'commissioner-tools-draft-settings',
    TITLE: 'Draft Settings',
    in: TOOLS,
  },
  COMMISSIONER_TOOLS_EDIT_TEAM_MANAGERS: {
    KEY: 'commissioner-tools-edit-team-managers',
    TITLE: 'Edit Team Managers',
    in: TOOLS,
    params: { teamId: text },
  },
  COMMISSIONER_TOOLS_KEEPER_NOTE: {
    KEY: 'commissioner-tools-keeper-note',
    TITLE: 'Edit Keeper Note',
    in: TOOLS,
  },
  COMMISSIONER_TOOLS_KEEPER_SETTINGS: {
    KEY: 'commissioner-tools-keeper-settings',
    TITLE: 'Keeper Settings',
    in: TOOLS,
  },
  COMMISSIONER_TOOLS_MANAGERS_COMANAGERS: {
    KEY: 'commissioner-tools-managers-comanagers',
    TITLE: 'Managers & Co-Managers',
    in: TOOLS,
  },
  COMMISSIONER_TOOLS_PLAYOFFS_AND_TIES: {
    KEY: 'commissioner-tools-playoffs-and-ties',
    TITLE: 'Playoffs & Ties',
    in: TOOLS,
  },
  COMMISSIONER_TOOLS_SCORING: {
    KEY: 'commissioner-tools-scoring',
    TITLE: 'Scoring',
    in: TOOLS,
  },
  COMMISSIONER_TOOLS_TEAMS: { KEY: 'commissioner-tools-teams', TITLE: 'Edit Teams', in: TOOLS },
  COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES: {
    KEY: 'commissioner-tools-waivers-adds-trades',
    TITLE: 'Waivers, Adds, Trades',
    in: TOOLS,
  },

  COMMISSIONER_TOOLS_INVITE_MANAGER: {
    KEY: 'commissioner-tools-invite-manager',
    TITLE: 'Invite Manager',
    in: [ROOT],
    needsLeague: true,
    params: { managerType: text, teamId: text },
    restarts: true,
  },
  COMMISSIONER_TOOLS_REMOVE_TEAMS: {
    KEY: 'commissioner-tools-remove-teams',
    TITLE: 'Remove Teams',
    in: [ROOT],
    needsLeague: true,
  },
} as const satisfies ScreenTable
