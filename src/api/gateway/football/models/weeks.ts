/*
 * Describes the weeks of a season and the changes to them. `Week` wraps each idle club in a
 * `byeTeam` member, while a change lists `byeTeams` without naming a record.
 */
import { defineModel } from '../../defineModel'
import { SEASON_TYPE, shared, WEEK_TYPE } from './shared'

export const weeks = defineModel(
  {
    Weeks: 'weeks:[Week] pagination:PageToken',
    Week: `season seasonType=${SEASON_TYPE} week byeTeams:[WeekByeTeams] dateBegin:day dateEnd:day
      weekType=${WEEK_TYPE}`,
    WeekByeTeams: 'byeTeam:PersonGameStatsTeam',
    WeekChangeDetails: 'week:WeekChangeDetailsWeek',
    WeekChangeDetailsWeek: `season seasonType=${SEASON_TYPE} week dateBegin:day dateEnd:day
      weekType=${WEEK_TYPE} byeTeams`,
  },
  shared,
)
