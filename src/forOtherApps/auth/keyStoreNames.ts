/*
 * Names the domain and the storage keys of a session, and builds the blank session that applies
 * before a sign-in. The blank session is also the source of KEY_STORE_SESSION_KEY_LIST. Several
 * LOCAL_STORAGE values repeat its field names, such as espnPlusAccessToken, so a rename has to be
 * made in both places to keep them equal.
 */
import { leagueSiteDomain } from '@/config/environment/hosts'

// Domain and storage keys of a session that the league's apps share.

export const QOR_BASE_DOMAIN = leagueSiteDomain

/**
 * The string is the key itself: if it changes, data saved under the old one is no longer found.
 */
export const KEY_STORE_SESSION_STORAGE_KEY = 'keyStoreSessionStorage'
export const KEY_STORE_NAMESPACE = 'session_storage'
/** 90 days, in ms. */
export const KEY_STORE_ONE_QUARTER_TTL = 7776000000
export const KEY_STORE_MIGRATION_COMPLETE = 'keyStoreMigrationComplete'
export const KEY_STORE_VALUES_EXIST = 'keyStoreValuesExist'
export const CROSS_DOMAIN_STORAGE_CLEARED = 'crossDomainStorageCleared'
export const KEY_STORE_DOMAIN_SYNC_LIST = 'keyStoreDomainSyncList'
/**
 * The stored name differs from the constant's, so a search for one doesn't turn up the other.
 */
export const QOR_USER_UID_KEY = 'gigyaUID'
export const QOR_USER_IS_AUTHED = 'qorUserIsAuthed'

/** The session before a sign-in. */
export const KEY_STORE_SESSION_INIT_DATA = () => ({
  'qor.user': {},
  amazonPrimeUserId: '',
  amazonPrimeUUID: '',
  youTubeUserId: '',
  youTubeUUID: '',
  paramountPlusUserId: '',
  paramountPlusUUID: '',
  peacockUserId: '',
  peacockUUID: '',
  espnPlusAccessToken: '',
  espnPlusRefreshToken: '',
  espnPlusTokenExpiration: '',
  mvpdUUID: '',
  mvpdUserId: '',
  mvpdExpiration: '',
  mvpdLogoUrl: '',
  mvpdDeviceId: '',
  adobeMsoId: '',
  mvpdIdp: '',
  mvpdName: '',
})

/**
 * Calls the function once, at load, for its field names; a field added there joins this list by
 * itself. Each call returns a new object, so changing one session can't alter another.
 */
export const KEY_STORE_SESSION_KEY_LIST = Object.keys(KEY_STORE_SESSION_INIT_DATA())

export const LOCAL_STORAGE_AUTHORIZATION_PROVIDER_USER_ID = 'authorizationProviderUserId'
export const LOCAL_STORAGE_DEVICE_INFO_KEY = 'deviceInfo'
export const LOCAL_STORAGE_ESPN_PLUS_ACCESS_TOKEN = 'espnPlusAccessToken'
export const LOCAL_STORAGE_ESPN_PLUS_REFRESH_TOKEN = 'espnPlusRefreshToken'
export const LOCAL_STORAGE_ESPN_PLUS_TOKEN_EXPIRATION = 'espnPlusTokenExpiration'
export const LOCAL_STORAGE_IDENTITY_PROVIDER_ID = 'identityProviderId'
export const LOCAL_STORAGE_IDENTITY_PROVIDER_NAME = 'identityProvider'
export const LOCAL_STORAGE_IDENTITY_PROVIDER_LOGO_URL = 'identityProvider.logoUrl'
export const LOCAL_STORAGE_MSO_ID_KEY = 'msoId'
export const LOCAL_STORAGE_MVPD_NAME = 'mvpdName'
export const LOCAL_STORAGE_MVPD_IDP = 'mvpdIdp'
/**
 * Equals the session field adobeMsoId and is a different key from msoId above.
 */
export const LOCAL_STORAGE_MVPD_ADOBE_MSO_ID = 'adobeMsoId'
export const LOCAL_STORAGE_MVPD_USER_ID = 'mvpdUserId'
export const LOCAL_STORAGE_MVPD_UUID = 'mvpdUUID'
export const LOCAL_STORAGE_MVPD_DEVICE_ID_KEY = 'mvpdDeviceId'
export const LOCAL_STORAGE_MVPD_EXPIRATION = 'mvpdExpiration'
export const LOCAL_STORAGE_MVPD_LOGO_URL = 'mvpdLogoUrl'
export const LOCAL_STORAGE_NETWORK_TYPE_KEY = 'networkType'
/**
 * Equals the one session field that starts as an object instead of an empty string.
 */
export const LOCAL_STORAGE_QOR_USER_VALUE = 'qor.user'
export const LOCAL_STORAGE_PEACOCK_USER_ID = 'peacockUserId'
export const LOCAL_STORAGE_PEACOCK_UUID = 'peacockUUID'
export const LOCAL_STORAGE_PARAMOUNT_PLUS_USER_ID = 'paramountPlusUserId'
export const LOCAL_STORAGE_PARAMOUNT_PLUS_UUID = 'paramountPlusUUID'
export const LOCAL_STORAGE_AMAZON_PRIME_USER_ID = 'amazonPrimeUserId'
export const LOCAL_STORAGE_AMAZON_PRIME_UUID = 'amazonPrimeUUID'
export const LOCAL_STORAGE_YOUTUBE_USER_ID = 'youTubeUserId'
export const LOCAL_STORAGE_YOUTUBE_UUID = 'youTubeUUID'
/**
 * Not a field of the blank session, so KEY_STORE_SESSION_KEY_LIST doesn't cover it. The same holds
 * for deviceInfo and networkType.
 */
export const LOCAL_STORAGE_KEYSTORE_ACCESS_TOKEN = 'keystore.token'
