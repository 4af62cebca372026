/*
 * Serves the commissioner's requests of version 3: settings, scoring, divisions, removal of teams,
 * and managers. Each handler first calls `ownLeagueOf`, so users who don't run the league are
 * turned away before their data is looked at. Handlers then check the shape of the body and pass
 * the change to `call.leagues`, which applies the league's rules. Settings and scoring share
 * `edit`, which turns rule refusals into faults that point to the place in the request.
 */
import { isRecord } from '@/util/values'
import { bodyFields, createFields } from '../http/fields'
import { type Fault, RequestError } from '../http/RequestError'
import { managedLeague } from '../leagues/commissioner'
import type { WantedDivision } from '../leagues/divisionEdits'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import { STATS } from '../leagues/stats'
import type { ChangeName } from '../leagues/types'
import type { GameCall, GameRoute } from './call'
import { attributesOf, dataOf, idsOf, listOf, resource } from './documents'
import { type Place, readSettingGroups } from './settingGroups'

const actOf = ({ fields, user }: GameCall) => ({
  leagueId: fields.text('leagueId'),
  userId: user().userId,
})

/** Refuses users who don't run the league, before anything else about the request is checked. */
const ownLeagueOf = (call: GameCall) => managedLeague(call.leagues, actOf(call))

/**
 * Does nothing if the list is empty, so callers can pass their faults unconditionally. Otherwise
 * the first fault leads the error and the rest go along with it.
 */
const refuseAll = ([first, ...others]: readonly Fault[]) => {
  if (first) throw new RequestError(400, first.id, first.message, first.pointer, others)
}

/** Saves all edits or none. A refusal has the pointers and titles from `places`. */
const edit = (
  call: GameCall,
  edits: ReadonlyMap<string, string>,
  places: ReadonlyMap<string, Place>,
) => {
  const { id } = ownLeagueOf(call)
  try {
    call.leagues.editSettings({ ...actOf(call), edits })
  } catch (error) {
    if (!(error instanceof LeagueRuleError)) throw error
    const faults = [{ id: error.id, message: error.message }, ...error.others]
    refuseAll(
      faults.map(({ id: setting, message }) => {
        // A setting without a place gets an empty pointer and keeps its message as it is.
        const { pointer = '', title } = places.get(setting) ?? {}
        return { id: setting, message: title ? `${title}: ${message}` : message, pointer }
      }),
    )
  }
  return { data: { type: 'league-settings', id } }
}

const editSettings = (call: GameCall) => {
  // The league argument is evaluated first, which keeps the commissioner check ahead of reading
  // the attributes.
  const { edits, places } = readSettingGroups(ownLeagueOf(call), attributesOf(call.body))
  return edit(call, edits, places)
}

/**
 * Used for the request's values and for the held booleans, so both become '1' or '0' and can be
 * compared as text. Anything unlisted is off, even the number 1.
 */
const isOn = (value: unknown) => (value === true || value === 'true' || value === '1' ? '1' : '0')

/** Replaces the whole scoring: statistics that aren't sent count nothing. */
const editScoring = (call: GameCall) => {
  const { scoring } = ownLeagueOf(call)
  const data = dataOf(call.body)
  if (!isRecord(data) || !Array.isArray(data.stats)) {
    throw new RequestError(400, 'badRequest', 'The data lacks its statistics.', '/data/stats')
  }
  const sent = data.stats.map((stat) => {
    const { text } = createFields(isRecord(stat) ? stat : {})
    return { id: text('statId'), worth: text('modifier') }
  })
  // These get a worth of '0' below. If only statistic 6 is sent, each other one becomes an edit
  // unless it already counts 0.
  const unsent = STATS.filter(({ id }) => !sent.some((stat) => stat.id === id))
  // Each entry has the setting, its wanted value and the held value. The last two are compared as
  // text, so '0.50' counts as a change from '0.5'.
  const wanted: readonly (readonly [setting: ChangeName, value: string, held: string])[] = [
    ['fractionalPts', isOn(data.fractionalPts), isOn(scoring.countsFractions)],
    ['negativePts', isOn(data.negativePts), isOn(scoring.countsNegatives)],
    ...[...sent, ...unsent.map(({ id }) => ({ id, worth: '0' }))].map(
      ({ id, worth }) => [`stat_${id}`, worth, String(scoring.values[id] ?? 0)] as const,
    ),
  ]
  // Unchanged values are always accepted, even when scoring can't be changed any more.
  const edits = wanted.filter(([, value, held]) => value !== held)
  // Pointers use the index in the list as it was sent, not in the filtered edits. Statistics that
  // weren't sent have no place to point to.
  const places = sent.map(
    ({ id }, index) => [`stat_${id}`, { pointer: `/data/stats/${index}/modifier` }] as const,
  )
  return edit(call, new Map(edits.map(([setting, value]) => [setting, value])), new Map(places))
}

const LONGEST_NAME = 20

const isSameName = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase()

/** The app recognises "There must be…" and "Does not match…" by how they begin. */
const divisionFaults = (
  { name, teamIds }: WantedDivision,
  index: number,
  all: readonly WantedDivision[],
): Fault[] => {
  // A name gets at most one fault, because the checks below exclude each other. An empty team list
  // is reported in addition.
  const aboutName = (message: string) => ({
    id: 'name',
    message,
    pointer: `/data/${index}/attributes/name`,
  })
  const faults: Fault[] = []
  if (teamIds.length === 0) {
    const pointer = `/data/${index}/relationships/teams/data`
    faults.push({
      id: 'teams',
      message: 'There must be a minimum of 1 items in the array',
      pointer,
    })
  }
  if (name.trim() === '') faults.push(aboutName('Enter a name for the division.'))
  else if (!/^[\p{L}\p{M}\p{N} ]+$/u.test(name)) {
    faults.push(aboutName('Does not match the regex pattern for names'))
  } else if (name.trim().length > LONGEST_NAME) {
    faults.push(aboutName(`Use at most ${LONGEST_NAME} characters.`))
  } else if (all.findIndex((other) => isSameName(other.name, name)) < index) {
    faults.push(aboutName('Another division already has this name.'))
  }
  return faults
}

const editDivisions = (call: GameCall) => {
  const { id } = ownLeagueOf(call)
  const divisions = listOf(call.body).map((division) => {
    const { teams } = isRecord(division.relationships) ? division.relationships : {}
    return { name: bodyFields(division.attributes).maybe('name') ?? '', teamIds: idsOf(teams) }
  })
  // `flatMap` also passes the index and the whole list, which `divisionFaults` needs for its
  // pointers and for finding equal names. Faults of all divisions are collected before anything is
  // changed.
  refuseAll(divisions.flatMap(divisionFaults))
  // Names are trimmed only here; the checks above already ignore outer spaces in length and
  // comparison.
  call.leagues.editDivisions({
    ...actOf(call),
    divisions: divisions.map(({ name, teamIds }) => ({ name: name.trim(), teamIds })),
  })
  // Read from the league after the edit, so the reply has the ids and names that were really
  // stored.
  return {
    data: call.leagues
      .league(id)
      .divisions.map((division) =>
        resource('league-divisions', division.id, { name: division.name }),
      ),
  }
}

const removeTeams = (call: GameCall) => {
  ownLeagueOf(call)
  // The handler checks only who is asking. Which teams may go, and how many at once, is decided by
  // `removeTeams`.
  call.leagues.removeTeams({ ...actOf(call), teamIds: idsOf(call.body) })
  return {}
}

const teamActOf = (call: GameCall) => ({ ...actOf(call), teamId: call.fields.text('teamId') })

const inviteManager = (call: GameCall) => {
  ownLeagueOf(call)
  const { email, managerType } = attributesOf(call.body)
  const address = String(email ?? '').trim()
  // Asks for one @ with text before it, a dot in the part after it, and no spaces, so 'sam at
  // home' fails. A missing address has become an empty string and fails too.
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(address)) {
    const pointer = '/data/attributes/email'
    throw new RequestError(400, 'email', 'Enter a complete email address.', pointer)
  }
  // Besides refusing other roles, this narrows the unknown value to the two that can be passed on
  // as `role`.
  if (managerType !== 'manager' && managerType !== 'comanager') {
    const pointer = '/data/attributes/managerType'
    throw new RequestError(400, 'managerType', 'A team has a manager and a co-manager.', pointer)
  }
  call.leagues.inviteManager({ ...teamActOf(call), email: address, role: managerType })
  return {}
}

/** The latest open invitation to each of the team's places. */
const managerInvitations = (call: GameCall) => {
  const { id } = ownLeagueOf(call)
  const { teamId } = teamActOf(call)
  const open = call.leagues.invitations.of(id).filter((one) => one.teamId === teamId)
  // A later invitation replaces an earlier one for the same role, so the result depends on
  // `invitations.of` listing the oldest first.
  const emails = new Map(open.map(({ email, role }) => [role, email]))
  return {
    data: [...emails].map(([role, email]) =>
      resource('league-team-invite-manager', `${teamId}-${role}`, { email, managerType: role }),
    ),
  }
}

const removeManager = (call: GameCall) => {
  ownLeagueOf(call)
  // The `userId` in the request is the manager to remove. The acting user comes from the session
  // through `actOf`, so the two can't be mixed up.
  call.leagues.removeManager({ ...teamActOf(call), managerUserId: call.fields.text('userId') })
  return {}
}

export const COMMISSIONER_V3_ROUTES: readonly GameRoute[] = [
  ['PATCH', '/leagues/:leagueId/settings', editSettings],
  ['PUT', '/leagues/:leagueId/settings/scoring', editScoring],
  ['PUT', '/leagues/:leagueId/divisions', editDivisions],
  ['DELETE', '/leagues/:leagueId/teams', removeTeams],
  ['GET', '/leagues/:leagueId/teams/:teamId/invitemanager', managerInvitations],
  ['POST', '/leagues/:leagueId/teams/:teamId/invitemanager', inviteManager],
  ['POST', '/leagues/:leagueId/teams/:teamId/removemanager', removeManager],
]
