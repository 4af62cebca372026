/*
 * Contains the site's fixed pages and the template that turns any SitePage into a full HTML
 * document. Pages are plain data, and writePage escapes their texts and addresses when it writes
 * them. The form is the exception: it goes in as finished HTML, so whoever builds it has to escape
 * the values in it, with the escapeHtml from here. A page gets a script only if it has a form.
 */
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { writeScript } from '../http/pageScript'

/** A page of the league's site. */
export interface SitePage {
  /**
   * Appears in the browser's tab, with the app's name after it, and as the heading. If the page
   * has a film, it is the film's title, too.
   */
  readonly title: string
  /**
   * Plain text, one paragraph each. HTML in it would be shown to the reader as typed, because
   * writePage escapes it.
   */
  readonly paragraphs: readonly string[]
  /**
   * Address of an image above the heading. It gets an empty alternative text, so screen readers
   * skip it.
   */
  readonly picture?: string
  readonly byline?: string
  /**
   * Becomes the lang attribute of the document, and English is used if it's missing. It doesn't
   * translate anything.
   */
  readonly language?: 'en' | 'es'
  /** Id of a film on the page. The app plays it in its own video player. */
  readonly playbackId?: string | undefined
  /** HTML of a form. */
  readonly form?: string
  /** File of the form's script, which stays while the page's content is replaced. */
  readonly script?: string
  /**
   * Shown below the paragraphs and above the form, each in a paragraph of its own.
   */
  readonly links?: readonly { readonly text: string; readonly address: string }[]
}

/** Links to the page in `keeperPage.ts`. */
export const KEEPERS_LINK = {
  text: 'Choose your keepers',
  address: `${LOCAL_LEAGUE.sitePath}/keepers`,
}

/** Path below the league's site → page. */
const PAGES: Readonly<Record<string, SitePage>> = {
  help: {
    title: 'Help',
    paragraphs: [
      'Can’t move a player in your lineup? In most leagues, players lock when their own game kicks off, so you can still change anyone who plays later.',
      'Did your score change after the game? Stats are reviewed until Wednesday morning, so points can still move.',
      'Video won’t play? Check your connection, then open it again. Live streams end with the game, and some videos need a TV provider sign-in.',
      'Something else? Ask your commissioner, who can change most league settings. Public leagues have no commissioner, and their settings stay the same.',
    ],
    links: [
      KEEPERS_LINK,
      { text: 'Leagues open to the public', address: `${LOCAL_LEAGUE.sitePath}/leagues` },
    ],
  },
  brivio: {
    title: 'QOR Brivio',
    paragraphs: [
      'Watch every touchdown from every game live on Sunday afternoons, from the first kickoff to the end of the late games.',
      'Find it in the app under “Watch”.',
    ],
  },
  players: {
    title: 'Adding, dropping and trading',
    paragraphs: [
      'Free agents join your team right away if their game hasn’t started and you have room.',
      'Dropped players go on waivers for as many days as your league has chosen. Then, at nine in the morning, their claims are processed by waiver priority or, in leagues with a waiver budget, by highest offer.',
      'Both managers have to agree to a trade. In most leagues, the commissioner can still reject it. In public leagues, the other managers can vote against it.',
    ],
  },
  terms: {
    title: 'Terms and conditions',
    paragraphs: [
      'The game is free, and you play for fun and bragging rights. Be kind in league messages.',
      'In a private league, the commissioner settles disputes, and their decision is final.',
    ],
  },
  privacy: {
    title: 'Privacy',
    paragraphs: [
      'We keep your name, your email address, your date of birth and your teams, and your zip code if you add it. That’s all we need for you to play.',
      'You can delete your account anytime in the app’s settings.',
    ],
    links: [{ text: 'Your privacy choices', address: `${LOCAL_LEAGUE.sitePath}/privacy-choices` }],
  },
  store: {
    title: 'Get the app',
    paragraphs: ['Download or update QOR Razedod in your device’s app store.'],
  },
  measurement: {
    title: 'About measurement',
    paragraphs: [
      'Audience measurement counts how many people watch a game. It only runs with your consent.',
    ],
  },
  'delete-account': {
    title: 'Delete your account',
    paragraphs: [
      'Open the app’s settings and choose “Delete Account.” Your teams stay in their leagues without you.',
      'If you’re a commissioner, your co-manager takes over, or else the member who joined first. If no other member has an account, the league closes.',
    ],
  },
  'your-ad': {
    title: 'Your ad here',
    paragraphs: [
      'Reach every fan who watches a video in the app, starting next week.',
      'Contact the league office for prices and open spots.',
    ],
  },
  perks: {
    title: 'Watch from the sideline',
    paragraphs: [
      'Every week, we pick one league where everyone set a full lineup. Its managers watch the next home game from the sideline.',
      'No sign-up needed. Just set your lineup, and you’re in.',
    ],
  },
}

/** Start page of the site. Some sign-ins with a TV provider end here. */
export const HOME: SitePage = {
  title: 'The QOR football league',
  paragraphs: ['Thirty-two clubs, eighteen weeks and your own team.'],
  links: ['scores', 'standings', 'news', 'leagues', 'brivio', 'television', 'help'].map((page) => ({
    address: `${LOCAL_LEAGUE.sitePath}/${page}`,
    text: `${page[0]?.toUpperCase()}${page.slice(1)}`,
  })),
}

/**
 * A map, so that a name taken from an address finds nothing but these pages. In the plain object,
 * a name such as constructor would find an inherited member instead of undefined.
 */
export const SITE_PAGES = new Map(Object.entries(PAGES))

/**
 * Sent like any other page, so its status is 200 and not one that reports an error.
 */
export const MAINTENANCE: SitePage = {
  title: 'We’ll be right back',
  paragraphs: ['We’re taking a short timeout for maintenance. Your teams and lineups are safe.'],
}

/**
 * These signs are enough for text between tags and for attributes in double quotes. Single quotes
 * aren't replaced, so a value must not be put into an attribute that uses them.
 */
const ENTITIES: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' }
/**
 * Replaces everything in a single pass, so the ampersand of a new entity isn't escaped again: A&B
 * becomes A&amp;B. Text that has already been escaped would change a second time, so escape each
 * value once, where it's written into the HTML. The fallback is never needed, since the pattern
 * matches only the keys of ENTITIES.
 */
export const escapeHtml = (text: string) => text.replace(/[&<"]/g, (sign) => ENTITIES[sign] ?? sign)

/** Fields for the user's email and password, and the reason if the last sign-in was refused. */
export const writeSignIn = (email: string, refusal: string) =>
  `<label for="email">Your email</label>
          <input id="email" name="email" type="email" autocomplete="username" autocapitalize="none" value="${escapeHtml(email)}" />
          <label for="password">Your password</label>
          <input id="password" name="password" type="password" autocomplete="current-password" />
          <p class="message" role="alert">${escapeHtml(refusal)}</p>`

/** The app finds the player by its class name, and reads the video from the script below it. */
const writePlayer = (playbackId: string, title: string) => {
  // JSON.stringify takes care of quotes and backslashes in the title. The title must not go
  // through escapeHtml here, because browsers don't decode entities inside a script element and
  // the reader would get them literally.
  const config = JSON.stringify({ playlist: [{ mcpID: playbackId, title }] })
  // In the JSON, each opening angle bracket is written as a Unicode escape. Otherwise a title that
  // contains a closing script tag would end the element early. Parsing the JSON gives the original
  // sign back. The backslash is doubled in the source so that the escape itself reaches the page.
  return `<div class="qor-o-media-player" data-id="${playbackId}">
          <iframe src="/videos/files/${playbackId}.webm" title="${escapeHtml(title)}"></iframe>
        </div>
        <script type="application/json" id="video-config-${playbackId}">
          ${config.replaceAll('<', '\\u003c')}
        </script>`
}

/**
 * The defaults also apply to fields that are passed as undefined, so callers can hand on optional
 * values unchecked. Parts that a page lacks leave just an empty line in the document.
 */
export const writePage = ({
  title,
  paragraphs,
  picture,
  byline,
  language = 'en',
  playbackId,
  form = '',
  script = 'server/site/formPage.ts',
  links = [],
}: SitePage) => `<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${escapeHtml(title)} · QOR Razedod</title>
    <link rel="icon" href="/static/site/emblem.svg" />
    <link rel="stylesheet" href="/static/site/style.css" />
    ${form ? writeScript(script) : ''}
  </head>
  <body>
    <main class="wide">
      <header><img src="/static/site/emblem.svg" alt="QOR Razedod" /></header>
      <article>
        ${picture ? `<img src="${escapeHtml(picture)}" alt="" />` : ''}
        <h1>${escapeHtml(title)}</h1>
        ${byline ? `<p class="lead">${escapeHtml(byline)}</p>` : ''}
        ${paragraphs.map((paragraph) => `<p>${escapeHtml(paragraph)}</p>`).join('\n        ')}
        ${links.map(({ address, text }) => `<p><a href="${escapeHtml(address)}">${escapeHtml(text)}</a></p>`).join('\n        ')}
        ${form}
        ${playbackId ? writePlayer(playbackId, title) : ''}
      </article>
    </main>
  </body>
</html>
`
