/*
 * Handles three commissioner requests: editing a league's settings, publishing it and deleting it.
 * Each handler gets the acting user and league from `actOf` and leaves the rules to
 * `call.leagues`. Editing and publishing answer with the league and its current settings. When a
 * rule refuses, an edit throws again with titled messages, while a deletion returns the reason as
 * a normal reply. Errors that aren't a `LeagueRuleError` leave the handlers unchanged.
 */
import { unique } from '@/util/values'
import { LeagueRuleError, type Refusal } from '../leagues/LeagueRuleError'
import { titleOfRule } from '../leagues/settings/settingOptions'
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

/** Parameters that aren't settings. */
const NO_SETTINGS = ['appKey', 'leagueId']

/** The app shows all refusals in one dialog, so each one names its setting. */
const named = ({ id, message }: Refusal): Refusal => {
  const title = titleOfRule(id)
  return { id, message: title ? `${title}: ${message}` : message }
}

const editSettings = (call: GameCall) => {
  const { fields, leagues } = call
  // Whatever else was sent counts as a setting, so a new parameter that isn't one must be added to
  // `NO_SETTINGS`. A name without a value becomes an empty string and is still passed on as an
  // edit.
  const names = fields.names().filter((name) => !NO_SETTINGS.includes(name))
  const edits = new Map(names.map((name) => [name, fields.maybe(name) ?? '']))
  try {
    return settingsReply(call, leagues.editSettings({ ...actOf(call), edits }))
  } catch (error) {
    if (!(error instanceof LeagueRuleError)) throw error
    // The app sends the draft time under two names, so its refusal can come twice.
    const refusals = unique({
      data: [error, ...error.others].map(named),
      keyExtractor: ({ message }) => message,
    })
    // There is at least one refusal, since `error` itself is in the list; the default only
    // satisfies the type checker.
    const [first = error, ...others] = refusals
    throw new LeagueRuleError(first.id, first.message, others)
  }
}

const publish = (call: GameCall) => {
  const { fields, leagues } = call
  const type = fields.maybe('publishType')
  // An unknown type becomes null. A password or note is undefined if it wasn't sent but empty if
  // it was sent blank, so `publishLeague` can tell the two apart.
  const league = leagues.publishLeague({
    ...actOf(call),
    type: type === 'open' || type === 'private' ? type : null,
    password: fields.isSent('leaguePassword') ? (fields.maybe('leaguePassword') ?? '') : undefined,
    note: fields.isSent('publishNote') ? (fields.maybe('publishNote') ?? '') : undefined,
    isForWinners: fields.maybe('winnersLeague') === 'winner',
  })
  return settingsReply(call, league)
}

/** A refused deletion has status 200. The app finds the reason in `errors`. */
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

export const COMMISSIONER_ROUTES: readonly GameRoute[] = [
  ['POST', '/league/editsettings', editSettings],
  ['POST', '/league/editpublishsettings', publish],
  ['GET', '/league/deleteleague', deleteLeague],
]
