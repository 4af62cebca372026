/*
 * Holds the keys of the feature flags and the list of definitions from which defaults can be set
 * up. A key ties three places together: the server's entry, which is the prefix plus the key, the
 * override stored on the device, and the default in the definition. FeatureService looks up the
 * whole key in flat maps, so the spelling must agree exactly and the dots create no hierarchy. The
 * helpers `off` and `on` build definitions whose default is the same in all kinds of build.
 */
import type { AppEnvironments } from '../buildEnvironment'

/**
 * Derived from the keys of AppEnvironments, so a default for a kind of build that doesn't exist
 * there is a type error, and a kind added there is accepted here without a change.
 */
type AppEnvironmentName = keyof typeof AppEnvironments

/** A boolean, or a JSON string with the app versions: `{"true.android": ">=5.2.0"}`. */
type FlagValue = boolean | string

/**
 * FeatureService.setup takes only the key and the default from it. The title has no influence on
 * whether the feature is on.
 */
export interface FeatureDefinition {
  /**
   * Written without the prefix: `watch` here is `features.watch` in the server's configuration.
   * Keys must be unique within a list, because setup puts them into a map, where a later default
   * replaces an earlier one.
   */
  readonly key: string
  /** The name in the developer tools. */
  readonly title: string
  /** One value for all builds, or one for each kind: `{ Debug: true }`. */
  readonly defaultEnabled: FlagValue | Readonly<Partial<Record<AppEnvironmentName, FlagValue>>>
}

/** Prefix of flags in the server's configuration. */
export const FEATURES_PREFIX = 'features.'

/**
 * From here on, the text counts and not the name of the constant. Renaming a constant is harmless,
 * but with a changed text the server's entry and the overrides already stored on devices no longer
 * match.
 */
export const FEATURE_AD_SPLASH_CA = 'ad.splash.ca'
export const FEATURE_AD_TEST = 'ad.test'
/**
 * The text begins with `enable.` although the constant's name doesn't, so the server's entry is
 * `features.enable.auto.signin.deeplinking`.
 */
export const FEATURE_AUTO_SIGNIN_DEEPLINKING = 'enable.auto.signin.deeplinking'
export const FEATURE_CELEBRATIONS_TEST = 'celebrations.test'
export const FEATURE_COMMISSIONER_TOOLS = 'commissioner.tools'
export const FEATURE_COMPARE_PLAYERS = 'compare.players'
export const FEATURE_DELETE_MY_ACCOUNT = 'delete.my.account'
/**
 * Live and mock drafts have separate keys, so switching one leaves the other as it is.
 */
export const FEATURE_DRAFT_ALLOW_LIVE = 'draft.allow.live'
export const FEATURE_DRAFT_ALLOW_MOCK = 'draft.allow.mock'
export const FEATURE_DRAFT_PICK_EVALUATOR = 'draft.pick.evaluator'
export const FEATURE_VELORA_DASHBOARD = 'velora.dashboard'
/**
 * Not implied by `velora.dashboard`: the longer key is a separate entry with its own override,
 * server value and default.
 */
export const FEATURE_VELORA_DASHBOARD_VIDEO = 'velora.dashboard.video'
export const FEATURE_VELORA_DRAFT = 'velora.draft'
/**
 * The key has no `velora.` in front, although the title lists it in that group.
 */
export const FEATURE_LYNRIX = 'lynrix'
export const FEATURE_TRADE_MACHINE = 'trade.machine'
export const FEATURE_CLAIMIX = 'claimix'
/**
 * Shorter than the constant's name: the text ends at `play`.
 */
export const FEATURE_FREE_TO_PLAY_GAMES = 'free.to.play'
export const FEATURE_VEDOVA_HOME = 'vedova.home'
export const FEATURE_HALL_OF_FAME = 'hall.of.fame'
export const FEATURE_HOME_CONTENT = 'home.content'
export const FEATURE_HOME_TEAM_REDIRECT = 'home.team.redirect'
/**
 * `ingame` is one word in the text but two in the constant's name. The server's entry must follow
 * the text.
 */
export const FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND =
  'ingame.live.projected.points.from.backend'
export const FEATURE_LANGUAGE_SPANISH = 'language.spanish'
export const FEATURE_MATCHUP_HIGHLIGHTS = 'matchup.highlights'
export const FEATURE_MATCHUP_RECAP = 'matchup.recap'
export const FEATURE_MOST_ADDED_PLAYERS = 'most.added.players'
export const FEATURE_MVPD_PROVIDERS_OPEN_ALL_IN_BROWSER = 'mvpd.providers.open.all.in.browser'
export const FEATURE_QOR_EMPLOYEE_TOURNAMENT = 'qor.employee.tournament'
export const FEATURE_ONETRUST_CONSENT = 'onetrust.consent'
export const FEATURE_OPTIMIZE_LINEUP_TEAM_ROSTER = 'optimize.lineup.team.roster'
export const FEATURE_PERKS_UPSELL = 'perks.upsell'
export const FEATURE_PLAYER_ADVANCED_STATS_INCLUDE = 'player.advanced.stats.include'
export const FEATURE_PLAYER_POINTS = 'player.points'
export const FEATURE_PLAYER_STORIES = 'player.stories'
export const FEATURE_PLAYOFFS_DISPLAY = 'playoffs.display'
export const FEATURE_PROMPT_SET_QOR_ID_PASSWORD = 'prompt.set.qor.id.password'
export const FEATURE_REACTIVATE_LEAGUE_MESSAGE = 'reactivate.league.message'
export const FEATURE_ROSTER_SLOT_LOCKED_FROM_BACKEND = 'roster.slot.locked.from.backend'
export const FEATURE_SERVER_MAINTENANCE = 'server.maintenance'
export const FEATURE_TRADE_BUILDER = 'trade.builder'
export const FEATURE_USER_CONSENT_CHECK = 'user.consent'
/**
 * Looked up independently of `user.consent`. Code that needs both has to ask for both.
 */
export const FEATURE_USER_CONSENT_CHECK_FORCE = 'user.consent.force'
export const FEATURE_AD_HERO_DISPLAY = 'ad.hero.display'
export const FEATURE_ENABLE_AIRPLAY_FOR_QOR_NETWORK_ON_QORPLUS =
  'enable.airplay.for.qor.network.on.qorplus'
export const FEATURE_VERTICAL_VIDEO_ANIMATED_PROGRESS = 'vertical.video.animated.progress'
/**
 * `clientsidebeaconing` has no dot inside, unlike the underscores in the constant's name might
 * suggest.
 */
export const FEATURE_ENABLE_CLIENTSIDE_BEACONING = 'enable.clientsidebeaconing'
export const FEATURE_ENABLE_CHROMECAST = 'enable.chromecast'
export const FEATURE_GRIFFON = 'enable.griffon'
/**
 * Upper and lower case matter: `features.ima.adsrequesttimeout` would set a different key. Despite
 * its name, the flag carries only on or off. A number such as 5000 can't be read as a flag, so it
 * is ignored and the default stays.
 */
export const FEATURE_IMA_ADS_REQUEST_TIMEOUT = 'ima.adsRequestTimeout'
export const FEATURE_EXTENDED_VIDEO_LOGGING = 'enable.extended.video.logging'
export const FEATURE_ENABLE_NEW_VIDEO_STYLES = 'enable.new.video.styles'
/**
 * Worded as a negative: a flag that is on stands for disabling, and the default of off leaves the
 * property enabled.
 */
export const FEATURE_DISABLE_CONVIVA_LIVE_PROP = 'disable.conviva.live.prop'
export const FEATURE_PIP_PLAYER = 'pip.player'
/**
 * Separate from `pip.player`, so the button's flag can be on while the player's flag is off.
 */
export const FEATURE_ENABLE_PIP_BUTTON = 'enable.pip.button'
export const FEATURE_ENABLE_SMARTPROMPT = 'enable.smartprompt'
/**
 * This key and the next are on by default, so a server value that can't be read leaves them on.
 * With `{"true":">=6.0.0"}`, version 5.0.0 still has them on; turning them off takes false or a
 * "false" range that holds.
 */
export const FEATURE_ENABLE_THEOPLAYER_LIVE = 'enable.theoplayer.live'
export const FEATURE_ENABLE_THEOPLAYER_VOD = 'enable.theoplayer.vod'
export const FEATURE_WAIVER_BUDGET_SORTING = 'waiver.budget.sorting'
/**
 * Also the beginning of the keys below, yet switching it doesn't touch them, since no lookup goes
 * by prefix.
 */
export const FEATURE_WATCH = 'watch'
export const FEATURE_WATCH_DIGITAL_VUZAZAD_SHOWS = 'watch.digital.vuzazad.shows'
export const FEATURE_WATCH_DIRECTV = 'watch.directv'
export const FEATURE_WATCH_PREGAME_SHOWS = 'watch.pregame.shows'
export const FEATURE_WATCH_POSTGAME_SHOWS = 'watch.postgame.shows'
export const FEATURE_WATCH_BRIVIO = 'watch.brivio'
export const FEATURE_SYNACOR_MVPD = 'synacor.mvpd'

/** Switches the developer log. It isn't in `FEATURES`, so that only the server can turn it on. */
export const FEATURE_LOG_MANAGER = 'log.manager'

/**
 * A key without any definition counts as off, too. What a definition with this default adds is the
 * title and a place in the list. The server or an override can still switch the feature on.
 */
const off = (key: string, title: string): FeatureDefinition => ({
  key,
  title,
  defaultEnabled: false,
})

/**
 * The default applies only while neither an override nor a readable server value exists, so either
 * of them can switch the feature off.
 */
const on = (key: string, title: string): FeatureDefinition => ({ key, title, defaultEnabled: true })

/** The features that developers can switch, in the order of the developer tools. */
export const FEATURES: readonly FeatureDefinition[] = [
  off(FEATURE_AD_SPLASH_CA, 'Ad - Splash Screen (Canada)'),
  off(FEATURE_AD_TEST, 'Ad - Test'),
  off(FEATURE_AUTO_SIGNIN_DEEPLINKING, 'Enable Auto Sign-In Deeplinking on AndroidTV/FireTV'),
  off(FEATURE_CELEBRATIONS_TEST, 'Celebrations - Test'),
  off(FEATURE_COMMISSIONER_TOOLS, 'Commissioner Tools'),
  off(FEATURE_COMPARE_PLAYERS, 'Compare Players'),
  off(FEATURE_DELETE_MY_ACCOUNT, 'Delete My Account'),
  off(FEATURE_DRAFT_ALLOW_LIVE, 'Draft - Live'),
  off(FEATURE_DRAFT_ALLOW_MOCK, 'Draft - Mock'),
  off(FEATURE_DRAFT_PICK_EVALUATOR, 'Draft - Pick Evaluator'),
  off(FEATURE_VELORA_DASHBOARD, 'Velora - Dashboard'),
  off(FEATURE_VELORA_DASHBOARD_VIDEO, 'Velora - Dashboard Video'),
  off(FEATURE_VELORA_DRAFT, 'Velora - Draft'),
  off(FEATURE_LYNRIX, 'Velora - Lynrix'),
  off(FEATURE_TRADE_MACHINE, 'Velora - Trade Machine'),
  off(FEATURE_CLAIMIX, 'Velora - Claimix'),
  off(FEATURE_FREE_TO_PLAY_GAMES, 'Free-to-play Games'),
  off(FEATURE_VEDOVA_HOME, 'Vedova - Home Screen'),
  off(FEATURE_HALL_OF_FAME, 'Hall Of Fame'),
  off(FEATURE_HOME_CONTENT, 'Home Content'),
  off(FEATURE_HOME_TEAM_REDIRECT, 'Home Team Redirect'),
  off(FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND, 'In Game Live Projected Points (BE)'),
  off(FEATURE_LANGUAGE_SPANISH, 'Language - Spanish'),
  off(FEATURE_MATCHUP_HIGHLIGHTS, 'Matchup - Highlights'),
  off(FEATURE_MATCHUP_RECAP, 'Matchup - Recap'),
  off(FEATURE_MOST_ADDED_PLAYERS, 'Most Added Players'),
  off(FEATURE_MVPD_PROVIDERS_OPEN_ALL_IN_BROWSER, 'Open all MVPD Providers in a browser window'),
  off(FEATURE_QOR_EMPLOYEE_TOURNAMENT, 'QOR Employee Tournament'),
  off(FEATURE_ONETRUST_CONSENT, 'OneTrust Consent'),
  off(FEATURE_OPTIMIZE_LINEUP_TEAM_ROSTER, 'Optimize Lineup'),
  off(FEATURE_PERKS_UPSELL, 'Perks Upsell'),
  off(FEATURE_PLAYER_ADVANCED_STATS_INCLUDE, 'Player Advanced Stats Include'),
  off(FEATURE_PLAYER_POINTS, 'Player Points'),
  off(FEATURE_PLAYER_STORIES, 'Player Stories'),
  off(FEATURE_PLAYOFFS_DISPLAY, 'Playoffs Display'),
  off(FEATURE_PROMPT_SET_QOR_ID_PASSWORD, 'Prompt Set QOR ID Password'),
  off(FEATURE_REACTIVATE_LEAGUE_MESSAGE, 'Reactivate League Message'),
  off(FEATURE_ROSTER_SLOT_LOCKED_FROM_BACKEND, 'Roster Slot Locked (BE)'),
  off(FEATURE_SERVER_MAINTENANCE, 'Server Maintenance'),
  off(FEATURE_TRADE_BUILDER, 'Trade Builder'),
  off(FEATURE_USER_CONSENT_CHECK, 'User Consent Check'),
  off(FEATURE_USER_CONSENT_CHECK_FORCE, 'User Consent Check (Force)'),
  off(FEATURE_AD_HERO_DISPLAY, 'Video - Ad Hero Display'),
  off(FEATURE_ENABLE_AIRPLAY_FOR_QOR_NETWORK_ON_QORPLUS, 'Video - Airplay (QOR Network on QOR+)'),
  off(FEATURE_VERTICAL_VIDEO_ANIMATED_PROGRESS, 'Video - Animated Progress Bars'),
  off(FEATURE_ENABLE_CLIENTSIDE_BEACONING, 'Enable Clientside Beaconing for SSAI'),
  off(FEATURE_ENABLE_CHROMECAST, 'Video - Chromecast'),
  off(FEATURE_GRIFFON, 'Video - Griffon (Adobe Experience)'),
  off(FEATURE_IMA_ADS_REQUEST_TIMEOUT, 'Video - IMA Ads Request Timeout'),
  off(FEATURE_EXTENDED_VIDEO_LOGGING, 'Video - Logging'),
  off(FEATURE_ENABLE_NEW_VIDEO_STYLES, 'Video - New Styles'),
  off(FEATURE_DISABLE_CONVIVA_LIVE_PROP, 'Disable Live property in Conviva'),
  off(FEATURE_PIP_PLAYER, 'Video - PiP'),
  off(FEATURE_ENABLE_PIP_BUTTON, 'Video - PiP Button'),
  off(FEATURE_ENABLE_SMARTPROMPT, 'Video - Smart Prompt for Vizbee'),
  on(FEATURE_ENABLE_THEOPLAYER_LIVE, 'Video - TheoPlayer For Live'),
  on(FEATURE_ENABLE_THEOPLAYER_VOD, 'Video - TheoPlayer For VOD'),
  off(FEATURE_WAIVER_BUDGET_SORTING, 'Waiver Budget Sorting'),
  off(FEATURE_WATCH, 'Watch'),
  off(FEATURE_WATCH_DIGITAL_VUZAZAD_SHOWS, 'Watch - Digital Razedod Shows'),
  off(FEATURE_WATCH_DIRECTV, 'Watch - DirecTV Marivon'),
  off(FEATURE_WATCH_PREGAME_SHOWS, 'Watch - Pregame Shows'),
  off(FEATURE_WATCH_POSTGAME_SHOWS, 'Watch - Postgame Shows'),
  off(FEATURE_WATCH_BRIVIO, 'Watch - Brivio'),
  off(FEATURE_SYNACOR_MVPD, 'Synacor MVPD Auth'),
]
