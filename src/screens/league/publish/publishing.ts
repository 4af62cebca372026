/*
 * Turns a league's settings into the values of a publishing form and sends the edited values back.
 * publicationOf maps settings to a Publication, and publishParams maps one back to request
 * parameters. loadPublication fetches first and then reads the settings from the store, while
 * publishLeague tracks the toggles, saves, and then either reports the failure or leaves the form.
 */
import { editPublishSettings } from '@/api/vuzazad/actions/commissioner'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { Analytics } from '@/config/analytics/Analytics'
import { getLeague } from '@/domain/league/selectors'
import type { LeagueSettings } from '@/domain/league/types'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { SCREENS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import { tellFailure } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { loadLeaguePassword } from '../leaguePassword'

/** A league's settings for the league directory. */
export interface Publication {
  readonly isPublished: boolean
  readonly isPasswordRequired: boolean
  readonly isWinnersOnly: boolean
  readonly publishNote: string
  /** `undefined` if it couldn't be loaded. A save then leaves the password as it is. */
  readonly leaguePassword: string | undefined
}

/**
 * The keys also decide which changed settings are tracked, through isTitled below.
 */
export const TITLES = {
  isPublished: 'Visible in League Directory',
  isPasswordRequired: 'Needs Password to Join',
  isWinnersOnly: 'Winners Only',
} as const

/**
 * Both publish types put a league in the directory. 'private' sets isPublished and
 * isPasswordRequired, 'open' sets only isPublished, and a missing type sets neither.
 */
const LISTED = ['open', 'private']

export const publicationOf = (
  settings: LeagueSettings | undefined,
  leaguePassword: string | undefined,
): Publication => ({
  isPublished: LISTED.includes(settings?.publishType ?? ''),
  isPasswordRequired: settings?.publishType === 'private',
  isWinnersOnly: settings?.winnersLeague ?? false,
  publishNote: settings?.publishNote ?? '',
  leaguePassword,
})

/** Parameters for the save. A league that isn't listed needs none. */
export const publishParams = (publication: Publication) => {
  const { isPasswordRequired, isPublished, isWinnersOnly, leaguePassword } = publication
  // The note, password and winners choice are dropped here, so the request then carries the league
  // ID alone.
  if (!isPublished) return {}
  return {
    publishType: isPasswordRequired ? 'private' : 'open',
    leaguePassword: isPasswordRequired ? leaguePassword : undefined,
    publishNote: publication.publishNote,
    winnersLeague: isWinnersOnly ? 'winner' : undefined,
  }
}

/** Resolves with the league's current settings, or `undefined` if they can't be loaded. */
export const loadPublication =
  (leagueId: string): AppThunk<Promise<Publication | undefined>> =>
  async (dispatch, getState) => {
    // Both loads run at once. The settings load yields only a success flag here; the data is read
    // from the store afterwards, with a fresh getState().
    const [leaguePassword, hasSettings] = await Promise.all([
      dispatch(loadLeaguePassword(leagueId)),
      dispatch(getLeagueSettings({ leagueId, withAuthToken: true })),
    ])
    // A missing password alone doesn't fail the load; the result then has leaguePassword
    // undefined.
    if (!hasSettings) return undefined
    return publicationOf(getLeague({ ...getState(), leagueId })?.settings, leaguePassword)
  }

/**
 * Filters out publishNote and leaguePassword, and narrows the key so that publication[key] is a
 * boolean.
 */
const isTitled = (key: string): key is keyof typeof TITLES => key in TITLES

interface Change {
  readonly leagueId: string
  readonly publication: Publication
  /** Settings that the user has changed. */
  readonly touched: readonly (keyof Publication)[]
}

/**
 * Resolves with whether the changes are saved. Closes the form then, unless the user has already
 * left it.
 */
export const publishLeague =
  ({ leagueId, publication, touched }: Change): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Runs before the save, so the toggles of a refused save are tracked too, and a retry with the
    // same touched keys tracks them again.
    for (const key of touched.filter(isTitled)) {
      Analytics.shared.trackAction({
        ...trackingValues.action.leaguePublishToggle,
        linkName: TITLES[key],
        linkType: publication[key] ? 'Yes' : 'No',
      })
    }
    // Must be taken before the await, so that isHere() can later tell whether the user is still on
    // this screen.
    const isHere = rememberPlace()
    if (!(await dispatch(editPublishSettings({ leagueId, ...publishParams(publication) })))) {
      // One reason per line. Without errors the join gives an empty string, and the fallback text
      // is used.
      const reasons = Object.values(getState().leagueState.errors ?? {})
      const message = reasons.join('\n') || 'Failed to save league publish settings.'
      dispatch(tellFailure({ isHere, message, subject: 'Publish League Failed', title: 'Error' }))
      return false
    }
    // If the user has left, the alert is skipped along with the navigation, but the result is
    // still true.
    if (isHere()) {
      NavigationService.goBack(SCREENS.LEAGUE_PUBLISH.KEY)
      const message = `League ${publication.isPublished ? 'published' : 'unpublished'} successfully`
      dispatch(showAlert({ message, type: 'success' }))
    }
    return true
  }
