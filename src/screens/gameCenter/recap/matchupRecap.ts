/*
 * Turns the reply about a matchup into typed data for the recap. `RECAP` shapes its teams with
 * `TEAM`, which shapes their players with `PLAYER`, and the exported types are derived from these
 * tables, so a field is added in one place. The second argument of `always` names the sent field
 * where it differs from the key.
 */
import { decimal, flag, orElse, text, textOrEmpty } from '@/util/conversions'
import { always, type ReplyRecord, recordsOf, type Shaped, shapeRecord } from '@/util/shapeRecord'

/**
 * Where `decimal` gives no number, 0 stands in, so that sums of points stay numbers.
 */
const points = (sent: unknown) => decimal(sent) ?? 0

const notes = (sent: unknown) => recordsOf(sent).map(([, note]) => textOrEmpty(note.text))

const PLAYER = {
  acquisition: always(textOrEmpty, 'acquisition_method'),
  clubAbbr: always(textOrEmpty, 'team_abbr'),
  id: always(textOrEmpty),
  isDifferenceMaker: always(flag, 'difference_maker'),
  isStarter: always(flag, 'starter'),
  name: always(textOrEmpty),
  notes: always(notes),
  points: always(points),
  position: always(textOrEmpty),
  projectedPoints: always(points, 'projected_points'),
  qorGlobalEntityId: always(textOrEmpty, 'qor_player_id'),
}

export type RecapPlayer = Shaped<typeof PLAYER>

/**
 * Drops the keys that `recordsOf` pairs with its items.
 */
const listOf =
  <Item>(shape: (sent: ReplyRecord) => Item) =>
  (sent: unknown) =>
    recordsOf(sent).map(([, item]) => shape(item))

const TEAM = {
  /** Points missed by not playing the best lineup, as a negative number. */
  coachPoints: always(points, 'coach_points'),
  id: always(textOrEmpty),
  name: always(textOrEmpty),
  players: always(listOf((player) => shapeRecord(PLAYER, player))),
  points: always(points),
  projectedPoints: always(points, 'projected_points'),
}

export type RecapTeam = Shaped<typeof TEAM>

const RECAP = {
  paragraphs: always(listOf((paragraph) => textOrEmpty(paragraph.text))),
  teams: always(listOf((team) => shapeRecord(TEAM, team))),
  title: always(orElse(text, '')),
}

export const shapeRecap = (sent: ReplyRecord) => shapeRecord(RECAP, sent)

export type MatchupRecap = ReturnType<typeof shapeRecap>

export type BothTeams = readonly [away: RecapTeam, home: RecapTeam]
