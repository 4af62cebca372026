import type { Due, Turn } from './due'
import { addNews } from './feed'
import { ADMINISTRATOR } from './owners'

type Choice = readonly [setting: string, values: readonly string[]]

/** What commissioners change their minds about, before the draft and after it. */
const WAITING: readonly Choice[] = [
  ['draftPickTime', ['60', '90', '120']],
  ['postDraftWaivers', ['0', '1']],
]
const PLAYING: readonly Choice[] = [
  ['numTradeReviewDays', ['1', '2', '3']],
  ['numWaiverDays', ['1', '2', '3']],
]

/** The commissioner's change of mind; where he isn't one of the managers the operator makes it. */
export const changeSetting = ({ at, canRule, league, random, teams, week }: Turn): Due[] => {
  if (!canRule) return []
  const { isDrafted, ownerUserId, settings } = league
  const [setting, values] = random.pick(isDrafted ? PLAYING : WAITING)
  const from = String(settings[setting])
  const to = random.pick(values.filter((value) => value !== from))
  const team = teams.find((one) => one.ownerUserId === ownerUserId)
  settings[setting] = to
  const userId = team?.ownerUserId ?? ADMINISTRATOR.userId
  const who = { userId, teamId: team?.id ?? null }
  addNews(league, { kind: 'setting', at, week, ...who, change: { setting, from, to } })
  return []
}
