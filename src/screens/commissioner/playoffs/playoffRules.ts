/*
 * Translates between the league's playoff plan, which is a single setting such as `15-16-4`, and
 * the separate fields of the form. `playoffValues` splits the plan for display, `withWeeks` and
 * `followPlayoffs` keep its parts together while the user edits, and `toPlayoffAttributes` groups
 * the changes for the request.
 */
import { getPlayoffPlan, getPlayoffWeekOptions, readPlayoffPlan } from '@/domain/league/playoffPlan'
import type { LeagueSettings } from '@/domain/league/types'
import { chosenOf } from '../frame/chosenOf'
import type { EditorProps } from '../frame/ofLeague'
import { readFields, toGroups } from '../frame/ruleFields'
import type { Changes, Follow } from '../frame/useEditor'

const RULES_OF_PLAYOFFS_AND_TIES = [
  'playoffSegmentSize',
  'standingsTiebreaker',
  'weeklyTiebreaker',
  'weeklyTiesAllowed',
] as const

export const playoffValues = (settings: LeagueSettings, catalogue?: EditorProps['catalogue']) => {
  const rules = readFields(RULES_OF_PLAYOFFS_AND_TIES, settings, catalogue)
  // The rules as read for the form are laid over the raw settings, so the plan is looked up for
  // the same matchup length that the form shows.
  const plan = readPlayoffPlan(getPlayoffPlan({ ...settings, ...rules }))
  // `15-17-6` gives 6 teams, start 15 and end 17. Without a plan the teams are `0`, which selects
  // "None", and the weeks stay blank.
  return {
    ...rules,
    numPlayoffTeams: plan?.teams ?? '0',
    playoffStartWeek: plan?.start ?? '',
    playoffEndWeek: plan?.end ?? '',
  }
}

type PlayoffValues = ReturnType<typeof playoffValues>

/**
 * Used when no plan can supply the weeks.
 */
const USUAL_WEEKS = '15-16'

const weeksOf = (value: string) => {
  const [playoffStartWeek, playoffEndWeek] = value.split('-')
  return { playoffStartWeek, playoffEndWeek }
}

/** The server keeps a playoff plan as one setting, so new weeks are sent with its other fields. */
export const withWeeks = (
  { numPlayoffTeams, playoffSegmentSize }: PlayoffValues,
  weeks: string,
): Changes<PlayoffValues> => ({ ...weeksOf(weeks), playoffSegmentSize, numPlayoffTeams })

export const followPlayoffs =
  (catalogue: EditorProps['catalogue']): Follow<PlayoffValues> =>
  ({ numPlayoffTeams = '0' }, field, shown) => {
    // A plan for one matchup length need not exist for the other, so the playoffs are switched off
    // until the user picks a number of teams again.
    if (field === 'playoffSegmentSize') return { numPlayoffTeams: '0', ...weeksOf(USUAL_WEEKS) }
    if (field !== 'numPlayoffTeams') return {}
    const { playoffSegmentSize } = shown
    const [first] = getPlayoffWeekOptions(catalogue, playoffSegmentSize, numPlayoffTeams)
    // The first weeks offered for the new number are selected, as the old ones may not exist for
    // it. For 0 teams nothing is offered, and 15 to 16 is used. The matchup length is added
    // unchanged so that the plan is sent whole.
    return { playoffSegmentSize, ...weeksOf(first?.value ?? USUAL_WEEKS) }
  }

export const toPlayoffAttributes = (changes: Changes<PlayoffValues>) => {
  const { scheduleSettings, scoringSettings } = toGroups(RULES_OF_PLAYOFFS_AND_TIES, changes)
  // These three fields are not in the list of rules, so they are picked separately and then merged
  // into the schedule settings.
  const plan = chosenOf(changes, ['playoffEndWeek', 'playoffStartWeek', 'numPlayoffTeams'])
  return { scheduleSettings: { ...scheduleSettings, ...plan }, scoringSettings }
}
