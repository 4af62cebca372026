/*
 * Describes the mock draft screens, the waiting room and the draft room with the screens of its
 * tabs. The room is a single row of its own, keyed by a navigator's name and checked as a
 * `ScreenRow`, while the other screens form a table. The tab screens name their own navigators, so
 * a tab can hold more than one screen.
 */
import { NAVIGATORS, ROOT } from '../navigators'
import { flag, optional, text } from '../params'
import type { ScreenRow, ScreenTable } from '../screenTable'

/**
 * Shortens the two mock draft rows. The row that is also called `MOCK_DRAFT` is only a property
 * name and does not hide this constant.
 */
const { MOCK_DRAFT } = NAVIGATORS

/** The draft room: a navigator with tabs, which takes parameters like a screen. */
export const DRAFT_ROOM = {
  KEY: NAVIGATORS.DRAFT_CLIENT,
  TITLE: '',
  in: [ROOT],
  params: { leagueId: text, mockDraft: optional(flag), teamId: optional(text) },
  restarts: true,
} as const satisfies ScreenRow

/**
 * `DRAFT_PLAYERS` is the one tab navigator here with two screens, the player list and its Learn
 * More page. Titles may repeat across the areas, as "Learn More" and "Draft Settings" do, so
 * screens are told apart by `KEY`, which carries the area's prefix.
 */
export const DRAFT_SCREENS = {
  MOCK_DRAFT: { KEY: 'mock-draft', TITLE: 'Mock Drafts', in: [MOCK_DRAFT] },
  MOCK_DRAFT_JOIN: {
    KEY: 'mock-draft-join',
    TITLE: 'Join Mock Draft',
    in: [MOCK_DRAFT],
    params: { mockDraftLeagueId: text },
    restarts: true,
  },
  LIVE_DRAFT_LOBBY: {
    KEY: 'live-draft-lobby',
    TITLE: 'Draft Waiting Room',
    in: [ROOT],
    params: { draftFormat: text },
  },

  DRAFT_AUCTION: { KEY: 'draft-auction', TITLE: 'Salary Cap', in: [NAVIGATORS.DRAFT_AUCTION] },
  DRAFT_BOARD: { KEY: 'draft-board', TITLE: 'Board', in: [NAVIGATORS.DRAFT_BOARD] },
  DRAFT_CHAT: { KEY: 'draft-chat', TITLE: 'Chat', in: [NAVIGATORS.DRAFT_CHAT] },
  DRAFT_PLAYERS: { KEY: 'draft-players', TITLE: 'Players', in: [NAVIGATORS.DRAFT_PLAYERS] },
  DRAFT_LEARN_MORE: {
    KEY: 'draft-learn-more',
    TITLE: 'Learn More',
    in: [NAVIGATORS.DRAFT_PLAYERS],
    params: { topic: text },
  },
  DRAFT_QUEUE: { KEY: 'draft-queue', TITLE: 'Queue', in: [NAVIGATORS.DRAFT_QUEUE] },
  DRAFT_ROSTER: { KEY: 'draft-roster', TITLE: 'Roster', in: [NAVIGATORS.DRAFT_ROSTER] },
  DRAFT_SETTINGS: {
    KEY: 'draft-settings',
    TITLE: 'Draft Settings',
    in: [NAVIGATORS.DRAFT_SETTINGS],
  },
} as const satisfies ScreenTable
