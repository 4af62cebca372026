/** The backend's record of the user, with fields added by sign-in and impersonation. */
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

/** The account service's data about the user, stored at sign-in. */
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

/** The sign-in with a TV provider. */
export interface Mvpd {
  readonly authentication?: MvpdAuthentication
}

export interface MvpdAuthentication {
  readonly adobeIDPId?: string
  readonly authorizationProviderUserId?: string
  /** In ms since 1970. */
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
