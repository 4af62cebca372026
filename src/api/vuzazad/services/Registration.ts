/*
 * Requests for creating, joining and finding leagues, all with v2. Methods made by `load` take
 * only parameters, the others also a user token. No path here has a placeholder and no method
 * gives a shape, so all parameters travel in the query, even those of a POST.
 */
import { getRequest } from '../request'
import { endpoints, type Fields, type Maybe, type OfLeague } from './endpoint'

const { change, post, tell } = endpoints('v2')

/** Makes a method for a load without a token. */
const load =
  <Params extends object>(apiEndpoint: string) =>
  ({ params }: { readonly params: Params }) =>
    getRequest({ apiEndpoint, apiVersion: 'v2', params })

interface OfLastSeason extends OfLeague {
  readonly gameId: string
}

type Membership = OfLeague &
  Maybe<{
    readonly emailEvents: 0 | 1
    readonly inviteCode: string
    readonly leaguePassword: string
    readonly teamId: string
    readonly teamName: string
  }>

/**
 * Goes through `change`, thus by GET, unlike the other requests here that create or join
 * something.
 */
interface NewLeague {
  readonly emailEvents: 0 | 1
  readonly leagueName: string
  readonly leaguePassword: string
}

/**
 * `reminderactivateleague` uses `tell` because its note reaches other people and can't be taken
 * back.
 */
export const Registration = {
  activateLeague: post<OfLastSeason>('registration/activateleague'),
  applyJoinLeague: post<OfLeague & { readonly applyNote: string }>('registration/applyjoinleague'),
  createLeague: change<NewLeague>('registration/createleague'),
  createAutopickTeam: post<{ readonly draftFormat: string }>('registration/createautopick'),
  draftTimes: load<Fields>('registration/drafttimes'),
  joinLeague: post<Membership>('registration/joinleague'),
  leagueDirectory: load<Fields>('registration/leaguedirectory'),
  leagueDirectoryDraftDates: load<{ readonly draftFormat?: string; readonly leagueType: string }>(
    'registration/leaguedirectorydraftdates',
  ),
  reminderactivateleague: tell<OfLastSeason & { readonly reminderNote: string }>(
    'registration/reminderactivateleague',
  ),
}
