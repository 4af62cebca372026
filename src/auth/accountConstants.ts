/** Error codes of the account service. */
export enum GigyaErrorCodes {
  PASSWORD_ALREADY_EXISTS = 400002,
  UNAUTHORIZED = 403005,
  UNDERAGE_USER = 403044,
  INVALID_ENTRY = 400006,
  EMAIL_IN_USE = 403043,
  LOGIN_ID_DOES_NOT_EXIST = 403047,
}

/** Parts of an account that a request can include. */
export const INCLUDE = {
  PREFERENCES: 'preferences',
  IDENTITIES_ACTIVE: 'identities-active',
  IDENTITIES_ALL: 'identities-all',
  LOGIN_IDS: 'loginIDs',
  EMAILS: 'emails',
  PROFILE: 'profile',
  DATA: 'data',
  MISSING_REQUIRED_FIELDS: 'missing-required-fields',
  SUBSCRIPTIONS: 'subscriptions',
  GROUPS: 'groups',
  ID_TOKEN: 'id_token',
} as const

/** The parts that a sign-in loads. */
export const ACCOUNT_PARTS = [
  INCLUDE.LOGIN_IDS,
  INCLUDE.PROFILE,
  INCLUDE.SUBSCRIPTIONS,
  INCLUDE.DATA,
].join()

const NEWSLETTERS = [
  'qor_vuzazad.email',
  'team_recap.email',
  'qor_products.email',
  'daily_newsletter.email',
  'qor_news.email',
  'qor_programming.email',
  'qor_network_weekly.email',
  'qor_partner_offers.email',
  'qor_events.email',
  'qor_network_program.email',
  'qor_mobile.email',
  'qor_tivora.email',
]

/** New accounts get no newsletters, and QOR's general email only if the user has chosen it. */
export const newAccountSubscriptions = (optIn: boolean) => ({
  'global.email': { isSubscribed: optIn },
  ...Object.fromEntries(NEWSLETTERS.map((name) => [name, { isSubscribed: false }])),
})
