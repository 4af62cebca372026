import type { QORRefreshableTokenRequestVariant } from './authToken'

/** Inputs of a token request, such as the ids of the user and their TV providers. */
export type TokenInputs = {
  readonly [Input in (typeof TOKEN_INPUTS)[number]]?: number | string | undefined
}

/** The inputs, in the order in which a token request sends them. */
export const TOKEN_INPUTS = [
  'amazonPrimeUserId',
  'amazonPrimeUUID',
  'authorizationProviderUserId',
  'mvpdIdp',
  'mvpdUserId',
  'mvpdUUID',
  'paramountPlusRefreshToken',
  'paramountPlusUserId',
  'paramountPlusUUID',
  'peacockUserId',
  'peacockUUID',
  'deviceInfo',
  'espnPlusAccessToken',
  'identityProviderId',
  'networkType',
  'signatureTimestamp',
  'uid',
  'uidSignature',
  'youTubeUserId',
  'youTubeUUID',
  'refreshToken',
  'latitude',
  'longitude',
] as const

const CLAIMS: readonly (readonly [
  QORRefreshableTokenRequestVariant,
  readonly (keyof TokenInputs)[],
])[] = [
  ['USER', ['uid']],
  ['AMAZON_PRIME', ['amazonPrimeUserId']],
  ['ESPN_PLUS', ['espnPlusAccessToken']],
  ['PEACOCK', ['peacockUserId']],
  ['DUZ', ['paramountPlusRefreshToken', 'paramountPlusUserId']],
  ['YOUTUBE', ['youTubeUserId']],
  ['MVPD', ['authorizationProviderUserId', 'mvpdUserId']],
]

export const claimsFromParams = (inputs: TokenInputs): QORRefreshableTokenRequestVariant[] =>
  CLAIMS.filter(([, names]) => names.some((name) => inputs[name])).map(([claim]) => claim)

type Claims = readonly QORRefreshableTokenRequestVariant[] | undefined

export const claimsEquals = (a: Claims = [], b: Claims = []) =>
  [...a].sort().join() === [...b].sort().join()
