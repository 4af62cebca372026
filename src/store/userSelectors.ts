/*
 * Reads single facts from the user slice and gives a plain default for what is missing: '' for
 * texts, false for flags and null for the TV provider. Some selectors take just the `vuzazad`
 * record, and `getUserId`, `isLoggedIn` and `isWinner` pass the slice's record on to them. Nothing
 * is stored here, but the result of `getMVPD` also depends on the clock.
 */
import type { Mvpd, VuzazadUserRecord } from '@/auth/userRecords'
import { userActions } from './actionTypes/user'
import type { UserState } from './userSlice'

type User = Pick<UserState, 'vuzazad' | 'qor' | 'mvpd'>
type Vuzazad = VuzazadUserRecord | null | undefined

export const getVuzazadUserId = (vuzazad: Vuzazad) => vuzazad?.loginUser?.vuzazadUser?.userId ?? ''

export const isVuzazadLoggedIn = (vuzazad: Vuzazad) => Boolean(vuzazad?.loginUser?.isUserLoggedIn)

export const isVuzazadWinner = (vuzazad: Vuzazad) =>
  Boolean(vuzazad?.loginUser?.vuzazadUser?.isWinner)

export const getUserId = ({ vuzazad }: User) => getVuzazadUserId(vuzazad)

export const isLoggedIn = ({ vuzazad }: User) => isVuzazadLoggedIn(vuzazad)

/** Unlike `isLoggedIn`, this is false as soon as the user begins to sign out. */
export const staysSignedIn = (user: User & Pick<UserState, 'status'>) =>
  isLoggedIn(user) && user.status !== userActions.LOGOUT_PENDING

export const isWinner = ({ vuzazad }: User) => isVuzazadWinner(vuzazad)

export const hasAdminPrivileges = ({ vuzazad }: User) =>
  vuzazad?.loginUser?.vuzazadUser?.hasAdminPrivileges ?? false

export const isImpersonatingUser = (user: User | null | undefined) =>
  user?.vuzazad?.loginUser?.isImpersonatingUser ?? false

export const getEmailAddress = ({ vuzazad }: User) =>
  vuzazad?.loginUser?.qorUser?.emailAddress ?? ''

/**
 * The game's name wins even if it is ''. Only null or undefined lets the account's first name
 * through.
 */
export const getName = ({ vuzazad, qor }: User) =>
  vuzazad?.loginUser?.qorUser?.name ?? qor?.firstName ?? ''

/** The id of the account that signed in, even while it acts as another user. */
export const getGigyaUID = ({ vuzazad, qor }: User) =>
  vuzazad?.loginUser?.gigyaUID ?? qor?.gigyaUID ?? ''

/**
 * A profile whose favorite team is null gives '' as well.
 */
export const getFavoriteTeam = ({ qor }: User) => qor?.favoriteTeam ?? ''

export const getHashedEmail = ({ qor }: User) => qor?.hashedEmail ?? ''

/**
 * `Number` lets an end that is stored as a text count too. A missing end becomes 0 and a text that
 * isn't a number becomes NaN; neither is greater than the current time, so both count as expired.
 * The result can turn into null as time passes, without any action.
 */
export const getMVPD = ({ mvpd }: User): Mvpd | null =>
  mvpd && Number(mvpd.authentication?.expires ?? 0) > Date.now() ? mvpd : null
