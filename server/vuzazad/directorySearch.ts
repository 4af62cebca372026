import { nameSearch } from '@/util/nameSearch'
import type { Fields } from '../http/fields'
import type { Listed } from '../leagues/directory/directory'
import { dayOf } from '../leagues/newYorkTime'
import type { League, SlotCounts } from '../leagues/types'

const sum = (slots: SlotCounts, ...slotIds: readonly string[]) =>
  slotIds.reduce((count, id) => count + (slots[id] ?? 0), 0)

const draftDay = ({ draftAt }: League) => (draftAt === null ? '' : dayOf(draftAt))

type Filter = (league: League, wanted: string) => boolean

/** A filter that applies only when it is switched on. */
const ticked =
  (applies: (league: League) => boolean): Filter =>
  (league, wanted) =>
    wanted !== '1' || applies(league)

/** Filters by their names in requests. An empty value matches every league. */
const FILTERS: Readonly<Record<string, Filter>> = {
  leagueType: ({ type }, wanted) => type === wanted,
  publishType: ({ settings, type }, wanted) => type === 'public' || settings.publishType === wanted,
  searchQuery: ({ name }, wanted) => nameSearch(wanted)(name),
  filterDraftDate: (league, wanted) => draftDay(league) === wanted,
  filterDraftType: ({ settings }, wanted) => settings.draftType === wanted,
  // The app offers automatic drafts as a format of their own.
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

/** The request's filters, for the reply. The app sends them again to request the next page. */
export const echoOf = (fields: Fields): Record<string, string> =>
  Object.fromEntries(Object.keys(FILTERS).map((name) => [name, fields.maybe(name) ?? '']))

/**
 * Whether a league matches the request's filters. Without a `leagueType` only public leagues do.
 */
export const finds = (fields: Fields) => {
  const wanted = Object.entries({
    ...echoOf(fields),
    leagueType: fields.maybe('leagueType') ?? 'public',
  }).filter(([, value]) => value !== '')
  return ({ league }: Listed) =>
    wanted.every(([name, value]) => FILTERS[name]?.(league, value) ?? true)
}
