import type { LeagueSettings } from '@/domain/league/types'
import {
  type Catalogue,
  getPlayoffPlan,
  PLAYOFF_SEGMENT_SETTING_KEYS,
} from '@/screens/league/rules/settingValues'
import { range } from '@/util/values'
import { chosenOf } from '../frame/chosenOf'
import type { Changes, Follow } from '../frame/useEditor'

export const playoffValues = (settings: LeagueSettings) => {
  const playoffSegmentSize = settings.playoffSegmentSize || 'one'
  const plan = getPlayoffPlan({ ...settings, playoffSegmentSize })
  const [playoffStartWeek = '', playoffEndWeek = '', numPlayoffTeams = '0'] = plan.split('-')
  return {
    playoffSegmentSize,
    numPlayoffTeams,
    playoffStartWeek,
    playoffEndWeek,
    standingsTiebreaker: settings.standingsTiebreaker || 'head_to_head',
    isWeeklyTiesAllowed: settings.isWeeklyTiesAllowed,
    weeklyTiebreaker: settings.weeklyTiebreaker || 'bench',
  }
}

type PlayoffValues = ReturnType<typeof playoffValues>

/** First week, last week and number of teams: "15-16-4". No playoffs are an empty text, or "--". */
const PLAN = /^(\d+)-(\d+)-(\d+)$/

const getPlans = (catalogue: Catalogue, segmentSize: string) => {
  const key = PLAYOFF_SEGMENT_SETTING_KEYS[segmentSize]
  return Object.keys((key && catalogue?.[key]?.options) ?? {}).flatMap((plan) => {
    const [, start = '', end = '', teams = ''] = PLAN.exec(plan) ?? []
    return teams ? [{ end, start, teams }] : []
  })
}

export const getNumPlayoffTeamsOptions = (catalogue: Catalogue, segmentSize: string) =>
  [...new Set(getPlans(catalogue, segmentSize).map(({ teams }) => teams))].map((teams) => ({
    label: `${teams} Teams`,
    value: teams,
  }))

/** "14, 15 & 16". */
const weeksText = (start: string, end: string) => {
  const weeks = range(Number(start), Number(end))
  return [weeks.slice(0, -1).join(', '), weeks.at(-1)].filter(Boolean).join(' & ')
}

export const getPlayoffWeekOptions = (
  catalogue: Catalogue,
  segmentSize: string,
  numTeams: string,
) =>
  getPlans(catalogue, segmentSize)
    .filter(({ teams }) => teams === numTeams)
    .map(({ end, start }) => ({ label: weeksText(start, end), value: `${start}-${end}` }))

const USUAL_WEEKS = '15-16'

const weeksOf = (value: string) => {
  const [playoffStartWeek, playoffEndWeek] = value.split('-')
  return { playoffStartWeek, playoffEndWeek }
}

/** The league takes its playoffs as a whole, so each choice brings along what else is shown. */
export const withWeeks = (
  { numPlayoffTeams, playoffSegmentSize }: PlayoffValues,
  weeks: string,
): Changes<PlayoffValues> => ({ ...weeksOf(weeks), playoffSegmentSize, numPlayoffTeams })

export const followPlayoffs =
  (catalogue: Catalogue): Follow<PlayoffValues> =>
  ({ numPlayoffTeams = '0' }, field, shown) => {
    if (field === 'playoffSegmentSize') return { numPlayoffTeams: '0', ...weeksOf(USUAL_WEEKS) }
    if (field !== 'numPlayoffTeams') return {}
    const { playoffSegmentSize } = shown
    const [first] = getPlayoffWeekOptions(catalogue, playoffSegmentSize, numPlayoffTeams)
    return { playoffSegmentSize, ...weeksOf(first?.value ?? USUAL_WEEKS) }
  }

export const toPlayoffAttributes = (changes: Changes<PlayoffValues>) => ({
  scheduleSettings: chosenOf(changes, [
    'playoffEndWeek',
    'playoffStartWeek',
    'playoffSegmentSize',
    'numPlayoffTeams',
  ]),
  scoringSettings: chosenOf(changes, [
    'isWeeklyTiesAllowed',
    'standingsTiebreaker',
    'weeklyTiebreaker',
  ]),
})
