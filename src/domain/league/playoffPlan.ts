import type { GameState } from '@/domain/game/gameSlice'
import { range } from '@/util/values'
import { FEWEST_TEAMS } from '../constants'
import type { LeagueSettings, VuzazadLeague } from './types'

// A playoff plan such as "15-16-4" means weeks 15 to 16 with 4 teams. Which setting has the plan
// depends on how many weeks a matchup takes.

/** The smallest size of the league, which needs a team for each place in its playoffs. */
export const fewestTeamsOf = ({ settings }: Pick<VuzazadLeague, 'settings'>) =>
  Math.max(FEWEST_TEAMS, settings?.numPlayoffTeams ?? 0)

type Catalogue = GameState['settings']
type PlayoffSetting = 'playoffs' | 'playoffsTwo' | 'playoffsTwoChampionship'

/** `playoffSegmentSize` → name of the setting with the plan. */
export const PLAYOFF_SEGMENT_SETTING_KEYS: Readonly<Record<string, PlayoffSetting>> = {
  one: 'playoffs',
  two: 'playoffsTwo',
  two_championship: 'playoffsTwoChampionship',
}

const PLAN = /^(\d+)-(\d+)-(\d+)$/

/** The plan's parts; undefined for "" and "--", which mean no playoffs. */
export const readPlayoffPlan = (plan: string) => {
  const [, start, end, teams] = PLAN.exec(plan) ?? []
  return start && end && teams ? { end, start, teams } : undefined
}

/** The league's plan; "" without playoffs. */
export const getPlayoffPlan = (settings: LeagueSettings) => {
  const key = PLAYOFF_SEGMENT_SETTING_KEYS[settings.playoffSegmentSize ?? '']
  const plan = (key && settings[key]) ?? ''
  return readPlayoffPlan(plan) ? plan : ''
}

/** Adds the league's plan to the choices, which may lack it. */
export const withOwnPlan = (catalogue: Catalogue, settings: LeagueSettings): Catalogue => {
  const key = PLAYOFF_SEGMENT_SETTING_KEYS[settings.playoffSegmentSize ?? '']
  const held = key && catalogue?.[key]
  const plan = getPlayoffPlan(settings)
  const own = readPlayoffPlan(plan)
  if (!held || !own || held.options?.[plan]) return catalogue
  const label = `Weeks ${own.start} to ${own.end}, ${own.teams} teams`
  return { ...catalogue, [key]: { ...held, options: { ...held.options, [plan]: label } } }
}

const plansFor = (catalogue: Catalogue, segmentSize: string) => {
  const key = PLAYOFF_SEGMENT_SETTING_KEYS[segmentSize]
  const plans = Object.keys((key && catalogue?.[key]?.options) ?? {})
  return plans.flatMap((plan) => readPlayoffPlan(plan) ?? [])
}

export const getNumPlayoffTeamsOptions = (catalogue: Catalogue, segmentSize: string) =>
  [...new Set(plansFor(catalogue, segmentSize).map(({ teams }) => teams))].map((teams) => ({
    label: `${teams} Teams`,
    value: teams,
  }))

/** For example "14, 15 & 16". */
const weeksText = (start: string, end: string) => {
  const weeks = range(Number(start), Number(end))
  return [weeks.slice(0, -1).join(', '), weeks.at(-1)].filter(Boolean).join(' & ')
}

export const getPlayoffWeekOptions = (
  catalogue: Catalogue,
  segmentSize: string,
  numTeams: string,
) =>
  plansFor(catalogue, segmentSize)
    .filter(({ teams }) => teams === numTeams)
    .map(({ end, start }) => ({ label: weeksText(start, end), value: `${start}-${end}` }))
