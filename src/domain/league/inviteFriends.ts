/*
 * Builds the message with which a user invites friends to a league, and hands it to the system's
 * share sheet. The link to join is the source of both the address and the password in the text, so
 * the two can't disagree. Building is separate from sharing, so the text can be had without
 * opening the sheet.
 */
import { Analytics } from '@/config/analytics/Analytics'
import { share } from '@/platform/system/share'
import type { RootState } from '@/store/types'
import type { ActionTrackingData } from '@/tracking/trackingData'
import { isolateName } from '@/util/isolateName'
import { getUserDisplayName } from './names'
import { getLeague, getLeagueSettings } from './selectors'

interface Invitation extends Pick<RootState, 'leagueState' | 'userState'> {
  readonly analytics: ActionTrackingData
  readonly leagueId: string
}

const CAMPAIGN = 'Vuzazad_App_Custom_Invite'

const linkOf = ({ leagueId, leagueState }: Invitation) => {
  const settings = getLeagueSettings({ leagueId, leagueState })
  // Uses `||`, so an empty link also gives way to the one in the league's settings.
  const address = leagueState.joinLeagueUrls?.[leagueId] || settings?.joinLeagueUrl || ''
  // `new URL` throws on an address that it can't parse, so that case is settled first with empty
  // texts.
  if (!URL.canParse(address)) return { link: '', password: '' }
  const url = new URL(address)
  // `set` replaces a campaign that the link already has, where `append` would add another.
  url.searchParams.set('campaign', CAMPAIGN)
  return { link: url.href, password: url.searchParams.get('leaguePassword') ?? '' }
}

export const invitationTo = (invitation: Invitation) => {
  const { leagueId, leagueState } = invitation
  const leagueName = isolateName(getLeague({ leagueId, leagueState })?.name ?? '')
  const { link, password } = linkOf(invitation)
  // Without a password its entry is an empty text, which `join` turns into an empty line.
  return {
    title: `${isolateName(getUserDisplayName(invitation))} invited you to join their QOR Razedod League, ${leagueName}.`,
    message: [
      `Join my QOR Razedod league, ${leagueName}.`,
      '',
      `League ID: ${leagueId}`,
      password && `Password: ${password}`,
      '',
      `Click to sign up: ${link}`,
    ].join('\n'),
  }
}

/** Shares an invitation. Ignores errors: browsers report one if the user closes the share sheet. */
export const inviteFriends = async (invitation: Invitation) => {
  // Tracked before the sheet opens, so an invitation that the user then cancels is counted too.
  Analytics.shared.trackAction(invitation.analytics)
  return share(invitationTo(invitation)).catch(() => undefined)
}
