/*
 * Turns the values of a registration form into parameters for the account service. The nested
 * parts, such as the profile, are sent as JSON text, and optional values that are missing are left
 * out.
 */
import { INCLUDE, newAccountSubscriptions } from './accountConstants'

export interface NewUser {
  readonly email: string
  /**
   * Neither function here copies it into its result.
   */
  readonly password: string
  readonly country: string
  readonly firstName: string
  readonly lastName: string
  readonly birthDay: number | string
  readonly birthMonth: number | string
  readonly birthYear: number | string
  readonly zip?: string
  readonly username?: string
  readonly regSource: string
  /** Whether the user wants to get email from QOR. */
  readonly optIn: boolean
  readonly favoriteTeam?: string
}

/** The user's profile as JSON for the account service. */
export const profileText = (user: NewUser) => {
  const { email, country, firstName, lastName, birthDay, birthMonth, birthYear, zip } = user
  const profile = { email, country, firstName, lastName, birthDay, birthMonth, birthYear }
  // Spreading an empty string or undefined adds nothing, so without a zip the key itself is
  // absent.
  return JSON.stringify({ ...profile, ...(zip && { zip }) })
}

/** Parameters for the registration of a new user. */
export const shapeUserData = async (user: NewUser, include: string = INCLUDE.LOGIN_IDS) => {
  // Loaded only when somebody registers, which is why this function is async.
  const { md5 } = await import('@/platform/system/hashes')
  return {
    include,
    profile: profileText(user),
    ...(user.username && { username: user.username }),
    finalizeRegistration: true,
    regSource: user.regSource,
    subscriptions: JSON.stringify(newAccountSubscriptions(user.optIn)),
    data: JSON.stringify({
      lowered_email_hash: md5(user.email),
      ...(user.favoriteTeam && { 'league.favoriteTeams': [user.favoriteTeam] }),
    }),
  }
}
