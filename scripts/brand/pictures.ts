import { COLORS } from '../../src/components/theme/colors'

export interface Picture {
  /** Under `assets/`. */
  readonly file: string
  /** A drawing in `assets/brand/`, or an outline of the @mdi/svg package ("mdi/trophy"). */
  readonly drawing: string
  readonly width: number
  readonly height: number
  /** Pixels per point, with a file for each. The app uses the one that fits the device's screen. */
  readonly scales: readonly number[]
  readonly background?: string
  /** For outlines, which have no colour of their own. */
  readonly color?: string
  /** Share of the picture that the drawing fills. The rest is margin. */
  readonly fill?: number
}

const square = (size: number) => ({ width: size, height: size })
const ONCE = [1]
const EVERY_SCREEN = [1, 2, 3]

const tabIcon = (tab: string, drawing: string, drawingOff = `${drawing}-outline`): Picture[] =>
  [
    { state: 'on', drawing, color: COLORS.CERULEAN },
    { state: 'off', drawing: drawingOff, color: COLORS.SILVER_CHALICE },
  ].map(({ state, ...look }) => ({
    ...square(32),
    ...look,
    file: `images/icon-${tab}--${state}`,
    scales: EVERY_SCREEN,
  }))

export const PICTURES: readonly Picture[] = [
  // QOR's logo, which the local league serves.
  { ...square(240), file: 'brand/emblem-on-disc', drawing: 'emblem-on-disc', scales: ONCE },
  // Backgrounds of the welcome on home, for users without a league: on phones, and in windows up
  // to the widest.
  { file: 'brand/welcome', drawing: 'welcome', width: 1280, height: 576, scales: ONCE },
  { file: 'brand/welcome-wide', drawing: 'welcome', width: 3840, height: 576, scales: ONCE },
  {
    ...square(1024),
    file: 'brand/icon',
    drawing: 'emblem',
    background: COLORS.MIDNIGHT,
    fill: 0.66,
    scales: ONCE,
  },
  // Launchers crop these two. Only the middle 66 of 108 units are always visible.
  { ...square(1024), file: 'brand/adaptive-icon', drawing: 'emblem', fill: 0.48, scales: ONCE },
  {
    ...square(1024),
    file: 'brand/adaptive-icon-monochrome',
    drawing: 'emblem-one-color',
    fill: 0.48,
    scales: ONCE,
  },
  // The launch screen shows a circle of 192 units out of 240.
  { ...square(960), file: 'brand/splash', drawing: 'emblem', fill: 0.6, scales: ONCE },
  {
    ...square(64),
    file: 'brand/favicon',
    drawing: 'emblem',
    background: COLORS.MIDNIGHT,
    fill: 0.84,
    scales: ONCE,
  },

  {
    file: 'images/vuzazad-logo-header',
    drawing: 'logo-wide',
    width: 180,
    height: 40,
    scales: EVERY_SCREEN,
  },
  {
    file: 'images/vuzazad-logo-small',
    drawing: 'logo-wide',
    width: 144,
    height: 32,
    scales: EVERY_SCREEN,
  },
  {
    ...square(200),
    file: 'images/vuzazad-logo-medium',
    drawing: 'logo-stacked',
    scales: EVERY_SCREEN,
  },
  {
    ...square(320),
    file: 'images/vuzazad-logo-large',
    drawing: 'logo-stacked',
    scales: EVERY_SCREEN,
  },

  {
    file: 'images/velora-logo--reverse',
    drawing: 'velora-logo',
    width: 168,
    height: 24,
    scales: EVERY_SCREEN,
  },
  {
    file: 'images/velora-emblem',
    drawing: 'velora-emblem',
    width: 29,
    height: 40,
    scales: EVERY_SCREEN,
  },

  {
    file: 'images/qor-plus-logo-sm',
    drawing: 'qor-plus-logo',
    width: 36,
    height: 21,
    scales: EVERY_SCREEN,
  },

  // Cards of the watch screen.
  {
    ...square(92),
    file: 'images/watch-league',
    drawing: 'emblem',
    fill: 0.6,
    scales: EVERY_SCREEN,
  },
  ...['watch-network', 'watch-brivio'].map((drawing) => ({
    file: `images/${drawing}`,
    drawing,
    width: 160,
    height: 92,
    scales: EVERY_SCREEN,
  })),

  { ...square(96), file: 'images/silhouette', drawing: 'silhouette', scales: EVERY_SCREEN },
  {
    ...square(24),
    file: 'images/icon-checkmark--green',
    drawing: 'checkmark',
    scales: EVERY_SCREEN,
  },
  {
    file: 'images/celebration-confetti',
    drawing: 'confetti',
    width: 152,
    height: 96,
    scales: EVERY_SCREEN,
  },

  // Shown in place of an empty list.
  ...['feed-off', 'league--off'].map((drawing) => ({
    file: `images/${drawing}`,
    drawing,
    width: 180,
    height: 120,
    scales: EVERY_SCREEN,
  })),

  // The feed and home's news.
  {
    file: 'images/sweepstakes_header',
    drawing: 'sweepstakes-ticket',
    width: 160,
    height: 64,
    scales: EVERY_SCREEN,
  },
  {
    ...square(24),
    file: 'images/ic_video_with_outline',
    drawing: 'video-play',
    scales: EVERY_SCREEN,
  },
  {
    file: 'images/fan_stadium_mobile',
    drawing: 'stadium-crowd',
    width: 108,
    height: 192,
    scales: EVERY_SCREEN,
  },

  // Background of the watch screen while nothing plays.
  ...[
    { device: 'phone', width: 412, height: 296 },
    { device: 'tablet', width: 896, height: 355 },
  ].map(({ device, ...size }) => ({
    ...size,
    file: `images/stadium--${device}`,
    drawing: 'stadium-night',
    scales: [1, 2],
  })),

  ...['gb', 'ca'].map((country) => ({
    ...square(110),
    file: `images/sponsor-${country}`,
    drawing: `sponsor-${country}`,
    scales: EVERY_SCREEN,
  })),

  ...tabIcon('feed', 'mdi/newspaper-variant'),
  ...tabIcon('team', 'mdi/clipboard-account'),
  ...tabIcon('game-center', 'mdi/scoreboard'),
  ...tabIcon('players', 'mdi/account-multiple'),
  ...tabIcon('league', 'mdi/trophy'),

  // The tabs of a draft.
  ...tabIcon('chat', 'mdi/forum'),
  ...tabIcon('auction', 'mdi/gavel', 'mdi/gavel'),
  ...tabIcon('board', 'mdi/view-grid'),
  ...tabIcon('queue', 'mdi/flag'),
]
