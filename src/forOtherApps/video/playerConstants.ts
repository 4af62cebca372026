import { setting } from '@/config/environment/hosts'
import type { DeviceOrientation } from '@/platform/system/deviceOrientation'

/** How the user holds the device. */
export const ORIENTATION = {
  FACE_DOWN: 'FACE-DOWN',
  FACE_UP: 'FACE-UP',
  LANDSCAPE_LEFT: 'LANDSCAPE-LEFT',
  LANDSCAPE_RIGHT: 'LANDSCAPE-RIGHT',
  PORTRAIT: 'PORTRAIT',
  PORTRAIT_UPSIDEDOWN: 'PORTRAIT-UPSIDEDOWN',
  UNKNOWN: 'UNKNOWN',
} as const satisfies Readonly<Record<string, DeviceOrientation>>

/** Android's event for its back button. */
export const BACK_HANDLER_EVENT_NAME = 'hardwareBackPress'

// The rest is for the native engine.

/** Ways to name the video that it loads. */
export const ANVATO_VIDEO_TYPE = {
  UNKNOWN: 'UNKNOWN',
  MCP: 'MCP',
  MCP_DIRECT: 'MCP_DIRECT',
  MPX: 'MPX',
  URL: 'URL',
  VPAID: 'VPAID',
} as const

export const CLOSED_CAPTION_EDGE_TYPE = { NONE: 0, DROP_SHADOW: 1, UNIFORM: 2 } as const

/** For captions. */
export const TYPEFACE = {
  DEFAULT: 'default',
  DEFAULT_BOLD: 'default bold',
  SANS_SERIF: 'sans serif',
  SERIF: 'serif',
  MONOSPACE: 'monospace',
} as const

/**
 * For measuring audiences. `NS_ST_GE` is the genre, `NS_ST_PU` the publisher and `NS_ST_ST` the
 * station.
 */
export const COMSCORE_CONFIG = {
  APP_NAME: 'QOR Web',
  CLIENT_ID: setting('COMSCORE_CLIENT_ID'),
  NS_ST_GE: 'Sports',
  NS_ST_PU: 'QOR',
  NS_ST_ST: 'QOR',
} as const

/** An ad that has played for this long counts as seen. */
export const AD_IMPRESSION_THRESHOLD_IN_SECONDS = 15

/** For verifying ads. The ad server replaces the names between percent signs. */
export const IAS_CONFIG = {
  AN_ID: setting('IAS_ACCOUNT_ID'),
  AUTOPLAYED: 'autoplayed',
  AUTOREFRESH: '1',
  BREAK_POSITION: '1',
  CAMP_ID: '640x360',
  CHAN_ID: '%epid!',
  CLICK_TO_PLAY: 'clicktoplay',
  PLACEMENT_ID: '%eaid!',
  PUB_CREATIVE: '%ecid!',
  CUSTOM_KEY: '%%PATTERN:slot%%',
  CUSTOM_KEY_2: '%%PATTERN:s1%%',
} as const

/** Addresses of the script that loads the engine in browsers. */
export const ANVATO_WEB_SDK = {
  PROD: setting('ANVATO_WEB_SDK'),
  STAGE: setting('ANVATO_WEB_SDK_STAGING'),
} as const

/** Address of the script that measures the pages of the league's website. */
export const PARSELY_ID = setting('PARSELY_SCRIPT')

/** Marks the engine's crash reports. */
export const CRASHLYTICS_ANVATO_VIDEO_DOMAIN = setting('CRASHLYTICS_ANVATO_VIDEO_DOMAIN')
