import { invitationActions } from '@/store/actionTypes/invitation'
import { sliceReducer } from '@/store/sliceReducer'
import { WEEK } from '@/util/durations'

/** What a link, a letter or the user says about a league to join. */
export interface Invitation {
  readonly campaign?: string | undefined
  /** Only letters to one person have a code. */
  readonly inviteCode?: string | undefined
  readonly leagueId: string
  readonly leaguePassword?: string | undefined
  /** The team whose manager the user is asked to help. */
  readonly teamId?: string | undefined
}

export interface KeptInvitation extends Invitation {
  /** In ms since 1970. */
  readonly keptAt: number
}

/**
 * Invitations that the user has neither used nor declined. They are stored on the device, and a
 * sign-out doesn't clear them, since they may be for somebody else.
 */
export interface InvitationState {
  readonly status: string
  /** League id → invitation. */
  readonly invitations: Readonly<Record<string, KeptInvitation>>
}

/** Replaces an earlier invitation to the same league. */
export const keepInvitation = (invitation: Invitation) => ({
  type: invitationActions.KEEP,
  payload: { ...invitation, keptAt: Date.now() },
})

export const forgetInvitation = (leagueId: string) => ({
  type: invitationActions.FORGET,
  payload: { leagueId },
})

/** In ms. The league's password isn't stored any longer than this. */
const LIFETIME = 2 * WEEK

export const forgetOldInvitations = () => ({
  type: invitationActions.FORGET_OLD,
  payload: { since: Date.now() - LIFETIME },
})

const keepIf = (
  { invitations, ...state }: InvitationState,
  isKept: (invitation: KeptInvitation) => boolean,
) => {
  const held = Object.entries(invitations)
  const kept = held.filter(([, invitation]) => isKept(invitation))
  return kept.length < held.length ? { ...state, invitations: Object.fromEntries(kept) } : null
}

export const invitationReducer = sliceReducer<InvitationState>({
  initial: () => ({ status: invitationActions.START, invitations: {} }),
  on: {
    [invitationActions.KEEP]: (state, invitation: KeptInvitation) => ({
      ...state,
      invitations: { ...state.invitations, [invitation.leagueId]: invitation },
    }),
    [invitationActions.FORGET]: (
      state,
      forgotten: ReturnType<typeof forgetInvitation>['payload'],
    ) => keepIf(state, ({ leagueId }) => leagueId !== forgotten.leagueId),
    [invitationActions.FORGET_OLD]: (
      state,
      { since }: ReturnType<typeof forgetOldInvitations>['payload'],
    ) => keepIf(state, ({ keptAt }) => keptAt >= since),
  },
})
