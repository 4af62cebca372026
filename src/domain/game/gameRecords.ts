/*
 * Turns the game in a backend reply into the records that the app uses: season state, site
 * messages, configuration, settings and notifications. Each constant pairs fields with their
 * converters, and the functions apply it to one record or to a map of them. A new field therefore
 * has to be added to its constant before the app can read it.
 */
import { getCurrentSeasonGame } from '@/domain/replies/gamesEnvelope'
import {
  amount,
  flag,
  integer,
  isSet,
  orElse,
  text,
  textOrEmpty,
  texts,
  textsOrNone,
} from '@/util/conversions'
import {
  always,
  type ReplyRecord,
  recordAt,
  recordsOf,
  shapeMap,
  shapeRecord,
  valueAt,
} from '@/util/shapeRecord'
import { doesExist, isRecord } from '@/util/values'
import { PUSH_NOTIFICATION_APP_ID } from '../notifications'

/**
 * A second argument of `always` names the field in the reply where it differs from ours:
 * `currentSeason` is sent as `season`.
 */
const SEASON = {
  currentSeason: always(text, 'season'),
  gameId: always(text),
  previousSeason: always(text),
}

const SEASON_STATE = {
  currentWeek: always(integer, 'week'),
  isLiveDraftLobbyOpen: always(flag),
  isLiveGames: always(flag),
  isMockDraftLobbyOpen: always(flag),
  isMoreGamesPromoEnabled: always(flag),
  isOnTheFieldEnabled: always(flag),
  isPlayoffChallengePromoEnabled: always(flag),
  isRegistrationOpen: always(flag),
  isSeasonProjectedStatsAvailable: always(flag),
  isSeasonStarted: always(flag),
  isWeekGamesCompleted: always(flag),
  isWeekGamesStarted: always(flag),
  isWeekProjectedStatsAvailable: always(flag),
  nextGameStartTime: always(amount),
  serverTime: always(amount),
}

/**
 * An empty string counts as no message, so callers need to test only for undefined.
 */
const message = (sent: unknown) => (typeof sent === 'string' && sent ? sent : undefined)

const SITE_MESSAGES = {
  androidHome: always(message),
  iOSHome: always(message),
  leagueHome: always(message),
  teamMatchup: always(message),
  feedbackModal: always(isSet),
}

/** The server's messages to show at certain places in the app. */
export const shapeSiteMessages = (game: ReplyRecord) =>
  shapeRecord(SITE_MESSAGES, recordAt(game, 'siteMessages'))

/** Season, week and the season's flags; undefined if the reply has none. */
export const shapeVuzazadGame = (reply: unknown) => {
  const game = getCurrentSeasonGame(reply)
  const state = game?.state
  // Without a `state` record the whole result is undefined, so callers never get a season whose
  // flags are all missing.
  if (!game || !isRecord(state)) return undefined
  return {
    ...shapeRecord(SEASON, game),
    ...shapeRecord(SEASON_STATE, state),
    siteMessages: shapeSiteMessages(game),
  }
}

const POSITION_CATEGORY = { name: always(textOrEmpty), positionCategory: always(textOrEmpty) }

/**
 * Each field has a fallback, so an incomplete slot still has texts and a list to read.
 */
const ROSTER_SLOT = {
  abbr: always(textOrEmpty),
  name: always(textOrEmpty),
  playerPositions: always(textsOrNone),
  pluralDisplayName: always(textOrEmpty),
  positionCategory: always(textOrEmpty),
  rosterSlotId: always(textOrEmpty),
}

/**
 * `isBonus` falls back to false, but `groupName`, `positionCategory` and `scoringType` have no
 * fallback and need a check before use.
 */
const GAME_STAT = {
  abbr: always(textOrEmpty),
  groupName: always(text),
  id: always(textOrEmpty),
  isBonus: always(orElse(flag, false)),
  name: always(textOrEmpty),
  positionCategory: always(text),
  /** "points" (per unit) or "yards_per_point". */
  scoringType: always(text),
  shortName: always(textOrEmpty),
}

export const reduceToPositionCategoryConfigType = (category: ReplyRecord) =>
  shapeRecord(POSITION_CATEGORY, category)

export const reduceToRosterSlotConfigType = (slot: ReplyRecord) => shapeRecord(ROSTER_SLOT, slot)

export const reduceToGameStatConfigType = (stat: ReplyRecord) => shapeRecord(GAME_STAT, stat)

export const reduceGameConfig = (game: ReplyRecord) => ({
  positionCategories: shapeMap(game.positionCategories, reduceToPositionCategoryConfigType),
  rosterSlots: shapeMap(game.rosterSlots, reduceToRosterSlotConfigType),
  stats: shapeMap(game.stats, reduceToGameStatConfigType),
})

/**
 * Labels can arrive as numbers: `{ 1: 0.5 }` becomes `{ '1': '0.5' }`. Anything that isn't a
 * record gives no options.
 */
const optionLabels = (sent: unknown): Readonly<Record<string, string>> =>
  Object.fromEntries(
    Object.entries(isRecord(sent) ? sent : {}).map(([key, label]) => [key, String(label)]),
  )

/**
 * `default` is read as a number while the keys of `options` are strings, so convert one of them
 * before a strict comparison.
 */
const SETTING = {
  id: always(text),
  title: always(text),
  /** Value → label of each choice. */
  options: always(optionLabels),
  default: always(amount),
}

export const reduceGameSettings = (game: ReplyRecord) =>
  shapeMap(game.settings, (setting) => shapeRecord(SETTING, setting))

const NOTIFICATION = {
  notificationId: always(textOrEmpty),
  displayName: always(textOrEmpty),
  /** One of PUSH_NOTIFICATION_GROUP. */
  type: always(integer),
}

/** The notifications of this app, in the backend's order. */
export const reducePushNotifications = (game: ReplyRecord) => {
  const ids = valueAt(
    game,
    'notifications',
    'applications',
    PUSH_NOTIFICATION_APP_ID,
    'notificationIds',
  )
  // Holds the notifications of all applications by id; the list of ids above picks those of this
  // app.
  const options = new Map(recordsOf(valueAt(game, 'notifications', 'notifications')))
  // The ids decide the order, and an id without a notification is left out: ids 3, 1 and 9 with
  // notifications 1 and 3 give 3, then 1. A missing list of ids gives an empty result.
  return orElse(
    texts,
    [],
  )(ids)
    .map((id) => options.get(id))
    .filter(doesExist)
    .map((option) => shapeRecord(NOTIFICATION, option))
}
