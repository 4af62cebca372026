/*
 * Builds the flat list of keys and texts that the app reads as its configuration. Most of it is
 * put together once, when the module is loaded: fixed texts, and values taken from the league's
 * channel, its television providers and its film about the tools. `configurationOf` adds what
 * depends on the request, namely links that begin with the origin it is given, and turns the lists
 * of flags and pages into entries.
 */
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { TOOLS_FILM } from '../gateway/guideFilms'
import { TV_PROVIDERS } from '../television/providers'
import { LEAGUE_CHANNEL } from '../videos/schedule/channels'

/** All other feature flags keep the app's own defaults. */
const FEATURES_ON = [
  'commissioner.tools',
  'compare.players',
  'delete.my.account',
  'draft.allow.live',
  'draft.allow.mock',
  'draft.pick.evaluator',
  'velora.dashboard',
  'velora.dashboard.video',
  'velora.draft',
  'lynrix',
  'trade.machine',
  'claimix',
  'free.to.play',
  'vedova.home',
  'hall.of.fame',
  'home.content',
  'language.spanish',
  'matchup.highlights',
  'matchup.recap',
  'most.added.players',
  'qor.employee.tournament',
  'onetrust.consent',
  'optimize.lineup.team.roster',
  'perks.upsell',
  'player.advanced.stats.include',
  'player.stories',
  'playoffs.display',
  'reactivate.league.message',
  'trade.builder',
  'enable.auto.signin.deeplinking',
  'enable.chromecast',
  'enable.new.video.styles',
  'pip.player',
  'enable.pip.button',
  'enable.smartprompt',
  'waiver.budget.sorting',
  'watch',
  'watch.digital.vuzazad.shows',
  'watch.directv',
  'watch.pregame.shows',
  'watch.postgame.shows',
  'watch.brivio',
]

/**
 * ISO codes, so Greece is `GR` and the United Kingdom is `GB`. Besides the European Union, the
 * list has Iceland, Liechtenstein, Norway and the United Kingdom, but not Switzerland. It is one
 * text with commas because configuration values can't be lists.
 */
const EUROPEAN_COUNTRIES =
  'AT,BE,BG,CY,CZ,DE,DK,EE,ES,FI,FR,GB,GR,HR,HU,IE,IS,IT,LI,LT,LU,LV,MT,NL,NO,PL,PT,RO,SE,SI,SK'

/**
 * Each value is a text, even where it holds a number, a list or JSON, because `configurationOf`
 * promises only texts. The shows are numbered from 0 in the channel's order: the first one's title
 * gets the key `digital.vuzazad.shows.0.title`. Reordering the channel's shows therefore moves
 * their titles to other keys.
 */
const TEXTS = {
  'version.min': '1.0.0',
  'upgrade.message.forced':
    'This version of the app no longer works. Update it to get back to your teams.',
  'qor.id.set.password.message':
    'Your account doesn’t have a password yet. Set one to sign in on any device.',
  'optimize.lineup.team.roster.message': 'Start your best lineup with one tap.',
  'player.stats.polling.interval': '30',
  'register.device.timeout': '86400',
  'countries.european_countries': EUROPEAN_COUNTRIES,
  'current.terms': 'qortermsofservice2023',
  'current.privacy.policy': 'qorprivacypolicy2023',
  'league.feed.default.tab': '',
  'player.excluded.advanced.stats': '{}',
  'player.stories.shows.carousel': 'Sideline Stories,Film Room',
  'player.stories.shows.inline': 'Sideline Stories,Film Room',
  'stories.sponsors': '{}',
  'stories.authors': '{}',
  ...Object.fromEntries(
    LEAGUE_CHANNEL.shows.map(([title], index) => [`digital.vuzazad.shows.${index}.title`, title]),
  ),
  // Network that hosts a stream → the stream's place in the app's lists.
  'pregame.shows.order': JSON.stringify({ 'Beacon 9': 1, Parade: 2 }),
  'alt.stream.order': JSON.stringify({ VEDOVA1: 1, VEDOVA2: 2 }),
  'alt.streams.networks': 'VEDOVA1,VEDOVA2',
  'mvpd.providers.open.in.browser': TV_PROVIDERS.filter(({ opensInBrowser }) => opensInBrowser)
    .map(({ id }) => id)
    .join(),
  'ima.adsRequestTimeout': '4000',
  'velora.dashboard.video.mcpid': TOOLS_FILM.slug,
  'velora.dashboard.video.title': TOOLS_FILM.title,
  'velora.dashboard.video.subtitle': TOOLS_FILM.description,
  'en.upsell.hero.headline': 'Your league.\nYour season.',
  'en.upsell.hero.subHeadline':
    'Draft real QOR players, take on your friends every week and play for the title. It’s free.',
  'es.upsell.hero.headline': 'Tu liga.\nTu temporada.',
  'es.upsell.hero.subHeadline':
    'Elige jugadores reales de la QOR, enfréntate a tus amigos cada semana y lucha por el título. Es gratis.',
  'perks.title': 'Watch from the sideline',
  'perks.body': 'Play all season, and your league could win sideline seats.',
  'perks.button': 'See how',
  'perks.feed.body': 'Your league could win sideline seats.',
  'perks.feed.button': 'See how',
}

/** Configuration key → the page of the league's site that the app opens. */
const PAGES = {
  'settings.digital.care.submit.request.url': 'help',
  'settings.terms.and.conditions.url': 'terms',
  'settings.privacy.policy.url': 'privacy',
  'nielsen.dtvr.url': 'measurement',
  'adding.dropping.trading.players.url': 'players',
  'delete.my.account.url': 'delete-account',
  'perks.url': 'perks',
}

/**
 * Takes the origin from the caller, so that links lead back to the address under which the device
 * reached the server. The flag `trade.machine` becomes `features.trade.machine` with the text
 * `true`, and `perks.url` becomes the origin, the site's path and `/perks`. A flag that isn't in
 * `FEATURES_ON` is left out, not sent as `false`. Where keys are equal, the later entry wins.
 */
export const configurationOf = (origin: string): Readonly<Record<string, string>> => ({
  ...TEXTS,
  'upsell.hero.image.mobile': `${origin}/static/site/welcome.png`,
  'upsell.hero.image.tablet': `${origin}/static/site/welcome-wide.png`,
  ...Object.fromEntries(FEATURES_ON.map((key) => [`features.${key}`, 'true'])),
  ...Object.fromEntries(
    Object.entries(PAGES).map(([key, page]) => [key, `${origin}${LOCAL_LEAGUE.sitePath}/${page}`]),
  ),
})
