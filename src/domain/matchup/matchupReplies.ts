/*
 * Turns the server's replies about matchups into typed records and merges them into the held map
 * of league, week and matchups. Loaded matchups are found again by `matchupId`, while a recap
 * finds its matchup by league, week and team. Both merges build new objects along the changed path
 * and leave the held ones untouched.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { integer, orElse, text } from '@/util/conversions'
import { keepUnchanged } from '@/util/deepMerge'
import {
  always,
  type ReplyRecord,
  recordsOf,
  shapeRecord,
  valueAt,
  whenPresent,
} from '@/util/shapeRecord'
import { isRecord, replaceAt } from '@/util/values'
import type { TeamMatchups, VuzazadMatchup } from './types'

/**
 * Gives undefined for a side that is absent, as in a matchup with only one team.
 */
const teamId = (side: unknown) => orElse(text, undefined)(valueAt(side, 'teamId'))

/**
 * Where the reply's field has another name, it is the second argument: `awayTeamId` is read from
 * `awayTeam`. A recap that isn't a record becomes null.
 */
const MATCHUP = {
  awayTeamId: always(teamId, 'awayTeam'),
  homeTeamId: always(teamId, 'homeTeam'),
  bracketTitle: whenPresent(text),
  bracketType: whenPresent(text),
  matchupRecap: always((recap) => (isRecord(recap) ? recap : null)),
}

/** For leagues without a season. */
const UNNAMED_SEASON = '2021'
/**
 * Stands in for a missing or zero week, so such matchups share the key -1 instead of being
 * dropped.
 */
const NO_WEEK = -1

interface LeagueReply {
  readonly leagueId: string
  readonly matchupsResponse: unknown
}

export const shapeMatchups = ({ leagueId, matchupsResponse }: LeagueReply): VuzazadMatchup[] => {
  const league = valueAt(getCurrentSeasonOrFirstGame(matchupsResponse), 'leagues', leagueId)
  const season = String(valueAt(league, 'season') ?? UNNAMED_SEASON)
  return recordsOf(valueAt(league, 'matchups')).map(([matchupId, sent]) => {
    const matchup = shapeRecord(MATCHUP, sent)
    // The id takes the home team, else the away team, else an empty string: with only away team
    // "3", `id.teamId` is "3".
    const { awayTeamId, homeTeamId } = matchup
    return {
      ...matchup,
      matchupId,
      id: {
        leagueId,
        season,
        teamId: homeTeamId ?? awayTeamId ?? '',
        week: integer(sent.week) || NO_WEEK,
      },
    }
  })
}

/** Adds or replaces a matchup. A recap that has already loaded stays. */
const mergeMatchup = (
  held: readonly VuzazadMatchup[],
  next: VuzazadMatchup,
): readonly VuzazadMatchup[] => {
  const index = held.findIndex(({ matchupId }) => matchupId === next.matchupId)
  // When nothing matches, the index is -1 and this is undefined, so the matchup goes to the end of
  // the list.
  const before = held[index]
  if (!before) return [...held, next]
  // Apart from the recap, everything comes from the new matchup, so a bracket title that the reply
  // no longer has disappears.
  const merged = { ...next, matchupRecap: before.matchupRecap ?? next.matchupRecap }
  return replaceAt(held, index, merged)
}

/** Merges a reply's matchups into their weeks. Matchups that the reply lacks stay. */
export const mergeTeamMatchups = (
  held: TeamMatchups = {},
  { leagueId, matchupsResponse }: LeagueReply,
): TeamMatchups => {
  // A copy, because the loop below assigns to it; a league that isn't held yet starts with no
  // weeks.
  const weeks = { ...held[leagueId] }
  for (const matchup of shapeMatchups({ leagueId, matchupsResponse })) {
    const { week } = matchup.id
    weeks[week] = mergeMatchup(weeks[week] ?? [], matchup)
  }
  return keepUnchanged(held, { ...held, [leagueId]: weeks })
}

interface TeamRecap {
  readonly leagueId: string
  readonly matchupRecap: ReplyRecord
  readonly teamId: number | string
  readonly week: number | string
}

/** Adds a recap to the team's matchup, if the matchup has loaded. */
export const mergeMatchupRecapWithTeamMatchups = (
  held: TeamMatchups = {},
  { leagueId, matchupRecap, week, ...team }: TeamRecap,
): TeamMatchups => {
  const matchups = held[leagueId]?.[week] ?? []
  // The action may carry a number while the held ids are text, so 2 has to match "2".
  const isOfTeam = (side: string | undefined) => side === String(team.teamId)
  const index = matchups.findIndex(
    ({ awayTeamId, homeTeamId }) => isOfTeam(awayTeamId) || isOfTeam(homeTeamId),
  )
  const matchup = matchups[index]
  if (!matchup) return held
  const merged = replaceAt(matchups, index, { ...matchup, matchupRecap })
  return keepUnchanged(held, { ...held, [leagueId]: { ...held[leagueId], [week]: merged } })
}
