import { useSyncExternalStore } from 'react'
import { getManagerInvitations } from '@/api/vuzazad/actions/commissioner'
import type { AppThunk } from '@/store/types'
import { textOrEmpty } from '@/util/conversions'
import { observed } from '@/util/observed'
import { recordsOf, valueAt } from '@/util/shapeRecord'

interface Place {
  readonly leagueId: string
  readonly teamId: string
}

/** Manager type → email address of the person who has been invited. */
type Invited = Readonly<Record<string, string>>

/** The open invitations to manage a team, by league and team. */
const invitations = observed<Readonly<Record<string, Invited>>>({})

const keyOf = ({ leagueId, teamId }: Place) => `${leagueId}/${teamId}`

const getInvited = (place: Place) => invitations.get()[keyOf(place)]

const setInvited = (place: Place, invited: Invited) =>
  invitations.set({ ...invitations.get(), [keyOf(place)]: invited })

export const useInvited = (place: Place) =>
  useSyncExternalStore(invitations.subscribe, () => getInvited(place))

/** Adds an invitation that has just been sent. It is shown instead of the last one for its place. */
export const addInvitation = ({
  email,
  managerType,
  ...place
}: Place & { readonly email: string; readonly managerType: string }) =>
  setInvited(place, { ...getInvited(place), [managerType]: email.trim() })

export const loadInvitations =
  (place: Place): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    dispatch(getManagerInvitations(place)).then(
      (reply) => {
        const sent = recordsOf(valueAt(reply, 'data')).map(([, { attributes }]) => [
          textOrEmpty(valueAt(attributes, 'managerType')),
          textOrEmpty(valueAt(attributes, 'email')),
        ])
        setInvited(place, Object.fromEntries(sent))
        return true
      },
      () => false,
    )
