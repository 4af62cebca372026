import type { Fields } from '../http/fields'
import type { Listed } from '../leagues/directory/directory'
import { dayOf } from '../leagues/draftTimes'
import type { League, SlotCounts } from '../leagues/types'

const sum = (slots: SlotCounts, ...slotIds: readonly string[]) =>
  slotIds.reduce((count, id) => count + (slots[id] ?? 0), 0)

const draftDay = ({ draftAt }: League) => (draftAt === null ? '' : dayOf(draftAt))

type Filter = (league: League, wanted: string) => boolean

/** One that is only ever ticked or not. */
const ticked =
  (applies: (league: League) => boolean): Filter =>
  (league, wanted) =>
    wanted !== '1' || applies(league)

/** By the names that requests use. An empty value stands for any. */
const FILTERS: Readonly<Record<string, Filter>> = {
  leagueType: ({ type }, wanted) => type === wanted,
  publishType: ({ settings, type }, wanted) => type === 'public' || settings.publishType === wanted,
  searchQuery: ({ name }, wanted) => name.toLowerCase().includes(wanted.trim().toLowerCase()),
  filterDraftDate: (league, wanted) => draftDay(league) === wanted,
  filterDraftType: ({ settings }, wanted) => settings.draftType === wanted,
  // Nobody picks in an automatic draft, so it is a format of its own.
  filterDraftFormat: ({ settings }, wanted) =>
    settings.draftFormat === wanted && settings.draftType !== 'auto',
  filterPpr: ticked(({ scoring }) => scoring.values[20] === 1),
  filterIdp: ticked(({ slots }) => sum(slots, '11', '12', '13', '14') > 0),
  filterKeeper: ticked(({ settings }) => Number(settings.numKeeperPlayers) > 0),
  filterWaiverBudget: ticked(({ settings }) => settings.waiverType === 'season budget'),
  filterMultipleQBs: ticked(({ slots }) => sum(slots, '1', '9') > 1),
  filterWinnersLeague: ({ settings }, wanted) =>
    (settings.winnersLeague === '1') === (wanted === '1'),
  filterMinTeams: ({ maxTeams }, wanted) => maxTeams >= Number(wanted),
  filterMaxTeams: ({ maxTeams }, wanted) => maxTeams <= Number(wanted),
}

/** The request's filters as texts: the app asks for the next page with them. */
export const echoOf = (fields: Fields): Record<string, string> =>
  Object.fromEntries(Object.keys(FILTERS).map((name) => [name, fields.maybe(name) ?? '']))

/** Whether a league is what the request looks for: a public one, unless it says otherwise. */
export const finds = (fields: Fields) => {
  const wanted = Object.entries({
    ...echoOf(fields),
    leagueType: fields.maybe('leagueType') ?? 'public',
  }).filter(([, value]) => value !== '')
  return ({ league }: Listed) =>
    wanted.every(([name, value]) => FILTERS[name]?.(league, value) ?? true)
}
