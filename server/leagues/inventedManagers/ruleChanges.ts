import type { Due, Turn } from '../due'
import { addNews } from '../feed'
import { ADMINISTRATOR } from '../owners'
import type { RuleWith } from '../settings/rules/ruleTable'

type Choice = readonly [setting: RuleWith<'initial'>, values: readonly string[]]

const BEFORE_DRAFT: readonly Choice[] = [
  ['draftPickTime', ['60', '90', '120']],
  ['postDraftWaivers', ['0', '1']],
]
const AFTER_DRAFT: readonly Choice[] = [
  ['numTradeReviewDays', ['1', '2', '3']],
  ['numWaiverDays', ['1', '2', '3']],
]

/**
 * Changes a setting as the invented commissioner, or as the administrator if a user is the
 * commissioner. The rules of leagues without a commissioner never change.
 */
export const changeSetting = ({ at, canRule, league, random, teams, week }: Turn): Due[] => {
  const { isDrafted, ownerUserId, settings } = league
  if (!canRule || ownerUserId === null) return []
  const [setting, values] = random.pick(isDrafted ? AFTER_DRAFT : BEFORE_DRAFT)
  const from = settings[setting]
  const to = random.pick(values.filter((value) => value !== from))
  const team = teams.find((one) => one.ownerUserId === ownerUserId)
  settings[setting] = to
  const userId = team?.ownerUserId ?? ADMINISTRATOR.userId
  const who = { userId, teamId: team?.id ?? null }
  addNews(league, { kind: 'setting', at, week, ...who, change: { setting, from, to } })
  return []
}
