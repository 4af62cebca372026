/*
 * Holds the thunks behind two controls of the setup card, the calendar button and the switch for
 * invitations. Both track the press first, then do the work and turn a failure into a message for
 * the user, so the card needs no error handling of its own.
 */
import { editSettings } from '@/api/vuzazad/actions/commissioner'
import { Analytics } from '@/config/analytics/Analytics'
import { getSelectedLeague } from '@/domain/selected/selectors'
import { addToCalendar } from '@/platform/system/calendar'
import { showAlert } from '@/store/flowSlice'
import { tellNotSaved } from '@/store/tellNotSaved'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { MINUTE } from '@/util/durations'
import { isolateName } from '@/util/isolateName'
import { draftFormatDisplayNameEnum } from '../draftNames'

const { leagueSetupAllowManagersInviteToggle, leagueSetupDraftReminderButton } =
  trackingValues.action

/**
 * The league supplies a start but no length, so this sets the end of the entry: a draft at 19:00
 * ends at 20:30.
 */
const DRAFT_DURATION = 90 * MINUTE

/** Offers the selected league's live draft as an entry for the user's calendar. */
export const addDraftToCalendar = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  Analytics.shared.trackAction(leagueSetupDraftReminderButton)
  const league = getSelectedLeague(getState())
  const { draftDateTime, draftFormat, leagueHomeUrl } = league?.settings ?? {}
  // The time in the settings wins over the league's own. `||` also passes over an empty string,
  // which `??` would keep.
  const start = new Date(draftDateTime || league?.draftDateTime || '')
  // An unknown format yields an empty string, not the word "undefined" in the title.
  const format = draftFormatDisplayNameEnum[draftFormat ?? ''] ?? ''
  try {
    await addToCalendar({
      title: `${isolateName(league?.name ?? '')} Razedod Draft: ${format}`,
      start,
      end: new Date(start.getTime() + DRAFT_DURATION),
      notes: leagueHomeUrl ?? '',
    })
  } catch {
    dispatch(showAlert({ message: 'Your calendar couldn’t be opened.', type: 'warning' }))
  }
}

interface Invitations {
  readonly leagueId: string
  /** Whether all members can invite friends. */
  readonly membersInvite: boolean
}

/** Resolves once the saved setting is in the store, or the save has failed. */
export const allowInvitations =
  (change: Invitations): AppThunk<Promise<void>> =>
  async (dispatch) => {
    Analytics.shared.trackAction(leagueSetupAllowManagersInviteToggle)
    // Catching here makes the promise resolve even after a refusal. The card relies on that: it
    // awaits this call and then drops the switch's pending value.
    await dispatch(editSettings({ ...change })).catch(() => dispatch(tellNotSaved()))
  }
