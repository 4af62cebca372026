// Sign-in states of a visitor id.
export const AUTHENTICATION_STATE_UNKNOWN = 'unknown'
export const AUTHENTICATION_STATE_AUTHENTICATED = 'authenticated'
export const AUTHENTICATION_STATE_LOGGEDOUT = 'loggedOut'

// Path and parameter of links that start a validation session of the analytics service.
export const GRIFFON_PATH = 'griffon'
export const GRIFFON_SESSION_PARAM_NAME = 'adb_validation_sessionid'

// Kinds of visitor ids, in the analytics service's spelling.
export const INTEGRATION_CODE_GIGYA_ID = 'Gigiya'
export const INTEGRATION_CODE_HASHED_EMAIL = 'qorhash'
export const INTEGRATION_CODE_HASHED_PROFILE_ID = 'qor_hashed_id'
export const INTEGRATION_CODE_TRIGGERS = 'triggers'
export const INTEGRATION_CODE_ADOBE_CAMPAIGN_ID = 'AdobeCampaignID'
export const INTEGRATION_CODE_AEP_HASHED_EMAIL = 'aephashedemail'
export const INTEGRATION_CODE_AEP_QOR_HASH = 'aepqorhash'
