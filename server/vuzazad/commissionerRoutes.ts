import { LeagueRuleError } from '../leagues/LeagueRuleError'
import type { League } from '../leagues/types'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { leagueReply } from './leagueRoutes'

const actOf = ({ fields, user }: GameCall) => ({
  leagueId: fields.text('leagueId'),
  userId: user().userId,
})

const settingsReply = (call: GameCall, league: League) =>
  leagueReply(call, league, { settings: call.leagues.settings(league.id) })

/** What every request carries, and is no setting. */
const NO_SETTINGS = ['appKey', 'leagueId']

const editSettings = (call: GameCall) => {
  const { fields, leagues } = call
  const names = fields.names().filter((name) => !NO_SETTINGS.includes(name))
  const edits = new Map(names.map((name) => [name, fields.maybe(name) ?? '']))
  return settingsReply(call, leagues.editSettings({ ...actOf(call), edits }))
}

const publish = (call: GameCall) => {
  const { fields, leagues } = call
  const type = fields.maybe('publishType')
  const league = leagues.publishLeague({
    ...actOf(call),
    type: type === 'open' || type === 'private' ? type : null,
    password: fields.isSent('leaguePassword') ? (fields.maybe('leaguePassword') ?? '') : undefined,
    note: fields.isSent('publishNote') ? (fields.maybe('publishNote') ?? '') : undefined,
    isForWinners: fields.maybe('winnersLeague') === 'winner',
  })
  return settingsReply(call, league)
}

/** The backend refuses with a status of success; the app looks for the errors. */
const deleteLeague = (call: GameCall) => {
  try {
    call.leagues.deleteLeague(actOf(call))
    return envelope(call.season, {}, { results: { status: 'success' } })
  } catch (error) {
    if (!(error instanceof LeagueRuleError)) throw error
    const { id, message } = error
    return { errors: [{ id, messageStringId: id, message }] }
  }
}

/** What those who run a league do with it. */
export const COMMISSIONER_ROUTES: readonly GameRoute[] = [
  ['POST', '/league/editsettings', editSettings],
  ['POST', '/league/editpublishsettings', publish],
  ['GET', '/league/deleteleague', deleteLeague],
]
