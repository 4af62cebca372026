/*
 * Holds the fixed texts, picture addresses and sizes for showing a game's video and audio. Nearly
 * all are plain constants; the addresses are put together once, when the module loads, by
 * `picture` from the prefix in the configuration. The labels are English and don't pass through
 * the translations.
 */
import { qorPavix } from '@/config/constants/defaultPictures'
import { QOR_CMS_MOBILE_APP_PREFIX } from '@/config/urls'

// Labels for a game's broadcasts, replays and audio.

export const ALL_AVAILABLE = 'All Available'
export const AVAILABLE = 'Available'
/**
 * The spaces are part of the text, so it can be put straight between two names: 'A' + AT + 'B'
 * gives 'A at B'.
 */
export const AT = ' at '

export const BROADCAST = 'Broadcast'
export const LOCAL_BROADCAST = 'Local Broadcast'
export const NATIONAL_BROADCAST = 'National Broadcast'
export const REGIONAL_BROADCAST = 'Regional Broadcast'
/**
 * Neither Spanish label is in the map of territories below, so no territory code leads to them.
 */
export const SPANISH_BROADCAST = 'Spanish Broadcast'
export const SPANISH_LANGUAGE_BROADCAST = 'Spanish Language Broadcast'

/** The football data's code for a broadcast's area → its label. */
export const BROADCAST_TERRITORY_LABEL_MAP: Readonly<Record<string, string>> = {
  LOCAL: LOCAL_BROADCAST,
  NATIONAL: NATIONAL_BROADCAST,
  REGIONAL: REGIONAL_BROADCAST,
}

/** A recording from a camera that shows all 22 players. */
export const ALL_22 = 'All-22'
export const ALL_22_AVAILABLE = 'All-22 Available'
export const ALL_22_ALERT_MENU = 'Available 24-48 hours after the game ends'
export const CONDENSED = 'Condensed'
export const CONDENSED_GAME_AVAILABLE = 'Condensed Game Available'
export const CONDENSED_GAME_ALERT = 'Full Replay Available'
export const CONDENSED_GAME_ALERT_MENU = 'Available 2-4 hours after the game ends'
export const CONDENSED_GAME_REPLAY = 'Condensed Game Replay'
export const FULL = 'Full'
export const FULL_GAME_AVAILABLE = 'Full Game Available'
export const FULL_REPLAY_ALERT = 'Full Replay available in 10 min'
export const FULL_REPLAY_ALERT_MENU = 'Available 10 minutes after the game ends'
export const REPLAY = 'Replay'
export const REPLAYS = 'Replays'
export const REPLAY_COMING_SOON = 'Coming Soon'

export const PREVIEW = 'Preview'
export const GAME_PREVIEW = 'Game Preview'
export const GAME_PREVIEWS = 'Game Previews'
/** Title of the preview show before a game. */
export const GAME_PREVIEW_EPISODE_TITLE = 'Kickoff Countdown'

export const LISTEN = 'Listen'
export const LISTEN_LIVE = 'Listen Live'
export const LISTEN_ONLY = 'Listen Only'
export const LISTEN_LIVE_ALERT = 'Start listening to the game anytime after kickoff'

export const WATCH = 'Watch'
export const WATCH_LIVE = 'Watch Live'
export const WATCH_AND_LISTEN = 'Watch with QOR'
export const WATCH_HIGHLIGHTS = 'Watch Highlights'
export const HIGHLIGHTS = 'Highlights'
export const HIGHLIGHTS_PRE_DESCRIPTION = 'Available soon after Kickoff'
/**
 * `as const` keeps the exact texts as types, so a value can be checked against 'New' and
 * 'Watched'. This 'New' is a different text from `NEW`, which is 'NEW!'.
 */
export const HIGHLIGHTS_STATUS = { NEW: 'New', WATCHED: 'Watched' } as const
export const LIVE = 'Live'
export const ON_AIR = 'ON AIR'
export const UPCOMING = 'Upcoming'
export const NOW_PLAYING = 'Now Playing'
export const NEW = 'NEW!'
export const GAMES_LIST = 'Games List'

/** For clubs that aren't known yet. */
export const NOTEAM_NAME = 'TBD'
export const NOTEAM_LOGO = qorPavix

/**
 * The name goes into the address unescaped and without its extension: 'brivio_outline_active' ends
 * up as '/image/brivio_outline_active.png' after the prefix. Names therefore need characters that
 * are valid in a URL.
 */
const picture = (name: string) => `${QOR_CMS_MOBILE_APP_PREFIX}/image/${name}.png`

export const NETWORK_OUTLINE_ACTIVE_URL = picture('network_outline_active')
export const NETWORK_OUTLINE_INACTIVE_URL = picture('network_outline_inactive')
export const BRIVIO_OUTLINE_ACTIVE_URL = picture('brivio_outline_active')
export const BRIVIO_OUTLINE_INACTIVE_URL = picture('brivio_outline_inactive')
export const BRIVIO_ICON_URL = picture('brivio_horizontal_dark')

// Heights in points, times in ms.
export const TAB_BAR_HEIGHT = 40
export const LIST_HEADING_HEIGHT = 50
export const SECTION_HEADING_HEIGHT = 45
/**
 * The video's height depends on the platform: Android gets 65 points less than iOS.
 */
export const ANDROID_VIDEO_HEIGHT = 390
export const IOS_VIDEO_HEIGHT = 455
/**
 * Half a minute, which makes two polls a minute.
 */
export const POLLING_INTERVAL = 30000
