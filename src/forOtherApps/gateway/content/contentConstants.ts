/*
 * Gathers the codes and sizes that content screens share. The clip types are narrowed in two steps
 * from one generated-style table: first whole-game videos are taken out, then one key is renamed,
 * so a code added to the source table reaches all the exports by itself. The other tables are
 * aliases or fixed values.
 */
import {
  SEASON_TYPE,
  VideosGetClipTypeEnum as VideosReplaysGetClipTypeEnum,
  VideosStoriesGetAvailableToEnum,
  VideosStoriesGetPublishedToEnum,
} from '@/api/gateway/content/apis/codeTables'
import { GamesApi } from '@/api/gateway/football/apis/GamesApi'

export const API_PATH_STORIES = 'content/v0'

// Codes of videos, stories and prospects.

// Unlike `VideosGetClipTypeEnum` below, this includes videos of whole games.
export { VideosReplaysGetClipTypeEnum }

/**
 * The three underscore names exist just to keep their keys out of the rest object. Dropping one of
 * them would let that code into both VideosGetClipTypeEnum and CLIP_TYPE.
 */
const {
  COACHS_FILM: _film,
  CONDENSED_GAME: _condensed,
  FULL_GAME: _full,
  ...clipTypes
} = VideosReplaysGetClipTypeEnum

export const VideosGetClipTypeEnum = clipTypes

/**
 * One key becomes plural in CLIP_TYPE while its value stays the same. It has to be taken out here,
 * or the spread below would add the singular key as well.
 */
const { CLIP, CLUB_TV, VUZAZAD_HIGHLIGHT, ...otherClipTypes } = clipTypes

export const CLIP_TYPE = {
  CLIP,
  CLUB_TV,
  VUZAZAD_HIGHLIGHTS: VUZAZAD_HIGHLIGHT,
  ...otherClipTypes,
} as const

/**
 * Both names point to the same object, not to copies.
 */
export const VideosGetSeasonTypeEnum = SEASON_TYPE
export const VideosReplaysGetSeasonTypeEnum = SEASON_TYPE
export const FAPISeasonTypes =
  GamesApi.GamesSeasonSeasonSeasonTypeSeasonTypeWeekWeekGetSeasonTypeEnum

export const STORY_AVAILABLE_TO_TYPE = VideosStoriesGetAvailableToEnum
export const STORY_PUBLISHED_TO_TYPE = VideosStoriesGetPublishedToEnum

/** Exercises and grades of prospects at the combine. */
export const CombineEvents = {
  BENCH: 'BENCH_PRESS',
  TEN_YARD_SPLIT: 'TEN_YARD_SPLIT',
  BROAD: 'BROAD_JUMP',
  CONE: 'THREE_CONE_DRILL',
  DRAFT_GRADE: 'DRAFT_GRADE',
  FORTY: 'FORTY_YARD_DASH',
  GRADE: 'GRADE',
  SHUTTLE20: 'TWENTY_YARD_SHUTTLE',
  SHUTTLE60: 'SIXTY_YARD_SHUTTLE',
  VERTICAL: 'VERTICAL_JUMP',
} as const

export const GRADE_LABEL = 'Grade'
export const GRADE_TYPE = 'GRADE'
export const NO_GRADE_LABEL = 'No Grade'
export const NO_GRADE_TYPE = 'NOGRADE'
export const ROUND = 'ROUND'

export const PROSPECT_CARD_IMAGE_TYPE = {
  FRAMED_HEADSHOT: 'framed_headshot',
  HEADSHOT: 'headshot',
  TEAM_LOGO: 'team_logo',
} as const

// Sizes in points, the duration in ms.
export const PROSPECT_CARD_HEIGHT = 95
export const AD_BANNER_HEIGHT = 66
export const AD_BANNER_HEIGHT_TABLET = 106
export const ANIMATION_DURATION = 400
