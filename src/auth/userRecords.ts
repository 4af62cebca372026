/** The backend's record of its user, with what sign-in and impersonation add to it. */
export interface VuzazadUserRecord {
  readonly loginUser?: LoginUser | null
}

export interface LoginUser {
  readonly isUserLoggedIn?: boolean
  readonly vuzazadUser?: {
    readonly userId?: string
    readonly hasAdminPrivileges?: boolean
    readonly isWinner?: boolean
  } | null
  readonly qorUser?: {
    readonly emailAddress?: string | null
    readonly name?: string | null
  } | null
  readonly gigyaUID?: string
  readonly isImpersonatingUser?: boolean
}

/** What the account service knows of the user, taken over at sign-in. */
export interface AccountProfile {
  readonly birthDay: number | string
  readonly birthMonth: number | string
  readonly birthYear: number | string
  readonly country: string
  readonly email: string
  readonly favoriteTeam: string | null
  readonly firstName: string
  readonly gigyaUID: string
  readonly hashedEmail: string
  readonly lastName: string
  readonly showScores: boolean
  readonly signatureTimestamp: number | string
  readonly UIDSignature: string
  readonly zip: string
}

/** The sign-in with a television provider. */
export interface Mvpd {
  readonly authentication?: MvpdAuthentication
}

export interface MvpdAuthentication {
  readonly adobeIDPId?: string
  readonly authorizationProviderUserId?: string
  /** Milliseconds since 1970; some providers' sign-in gives them as text. */
  readonly expires?: number | string
  readonly id?: string
  readonly idp?: string
  readonly logoUrl?: string
  readonly msoId?: string
  readonly name?: string
  readonly userId?: string
  readonly uuid?: string
  readonly websiteUrl?: string
}
