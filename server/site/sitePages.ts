import { LOCAL_LEAGUE } from '@/config/environment/localLeague'

/** A page of plain text, optionally under a picture. */
export interface SitePage {
  readonly title: string
  readonly paragraphs: readonly string[]
  readonly picture?: string
  readonly byline?: string
  readonly language?: 'en' | 'es'
  /** Of a film that plays in the page; the app's own player takes it over. */
  readonly playbackId?: string | undefined
  /** Ready HTML that asks the reader for something. */
  readonly form?: string
  readonly links?: readonly { readonly text: string; readonly address: string }[]
}

/** Pages of the league's site, by their address below it. */
const PAGES: Readonly<Record<string, SitePage>> = {
  help: {
    title: 'Help',
    paragraphs: [
      'A player looks stuck in your lineup? He locks when his own game kicks off, not before, so the late games stay open to you.',
      'Points can still move after the final whistle: the statisticians review every game until Wednesday morning.',
      'A video doesn’t play? Most often the line is too slow for a moment: wait a little, then open it again. Live games end with the game, and some films are only for viewers of a TV provider.',
      'Something else? Your commissioner can change most settings of your league.',
    ],
  },
  brivio: {
    title: 'QOR Brivio',
    paragraphs: [
      'Every touchdown of every game, live from stadium to stadium: on Sunday afternoons, from the first kickoff to the end of the late games.',
      'You find it in the app, under “Watch”.',
    ],
  },
  players: {
    title: 'Adding, dropping and trading',
    paragraphs: [
      'A free agent joins your team at once, as long as his game has not started and you have a place for him.',
      'Whoever was dropped goes on waivers. Claims are decided on Wednesday at nine: by waiver order, or by the highest offer where the league plays with a budget.',
      'A trade needs both managers, and in most leagues the commissioner’s nod.',
    ],
  },
  terms: {
    title: 'Terms and conditions',
    paragraphs: [
      'The game is free and played for fun and bragging rights. Be kind in the league’s messages.',
      'Your commissioner may settle disputes, and his word is final.',
    ],
  },
  privacy: {
    title: 'Privacy',
    paragraphs: [
      'The league keeps your name, your e-mail address and your teams, and needs nothing else to let you play.',
      'You can delete your account at any time in the app’s settings.',
    ],
    links: [{ text: 'Your privacy choices', address: `${LOCAL_LEAGUE.sitePath}/privacy-choices` }],
  },
  store: {
    title: 'Get the app',
    paragraphs: [
      'QOR Razedod comes from the store of your phone or tablet, which also brings every new version.',
    ],
  },
  measurement: {
    title: 'About measurement',
    paragraphs: [
      'Audience measurement counts how many people watch a game. It runs only with your consent.',
    ],
  },
  'delete-account': {
    title: 'Delete your account',
    paragraphs: [
      'Open the app’s settings and choose “Delete Account”. Your teams stay in their leagues, without you.',
    ],
  },
  'your-ad': {
    title: 'Your ad here',
    paragraphs: [
      'Between two films, everybody looks at the same place. It can be yours from next week on.',
      'Write to the league’s office: it knows what a place costs, and which clubs have one left.',
    ],
  },
  perks: {
    title: 'A seat closer to the field',
    paragraphs: [
      'Every week one league is drawn from all that set a full lineup. Its managers watch the next home game from the sideline.',
      'There is nothing to sign up for: set your lineup, and you are in.',
    ],
  },
}

/** Where the site begins, and where a sign-in with a TV provider ends. */
export const HOME: SitePage = {
  title: 'The QOR football league',
  paragraphs: ['Thirty-two clubs, eighteen weeks, and a game of your own beside them.'],
  links: ['scores', 'standings', 'news', 'brivio', 'television', 'help'].map((page) => ({
    address: `${LOCAL_LEAGUE.sitePath}/${page}`,
    text: `${page[0]?.toUpperCase()}${page.slice(1)}`,
  })),
}

export const SITE_PAGES = new Map(Object.entries(PAGES))

export const MAINTENANCE: SitePage = {
  title: 'We’ll be right back',
  paragraphs: [
    'The league is taking a short time-out for maintenance. Your lineups are safe, and no game starts without you.',
  ],
}

const ENTITIES: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' }
export const escapeHtml = (text: string) => text.replace(/[&<"]/g, (sign) => ENTITIES[sign] ?? sign)

/** The app finds the class, and by the id beside it what to play. */
const writePlayer = (playbackId: string, title: string) => {
  const config = JSON.stringify({ playlist: [{ mcpID: playbackId, title }] })
  return `<div class="qor-o-media-player" data-id="${playbackId}">
          <iframe src="/videos/files/${playbackId}.webm" title="${escapeHtml(title)}"></iframe>
        </div>
        <script type="application/json" id="video-config-${playbackId}">
          ${config.replaceAll('<', '\\u003c')}
        </script>`
}

export const writePage = ({
  title,
  paragraphs,
  picture,
  byline,
  language = 'en',
  playbackId,
  form = '',
  links = [],
}: SitePage) => `<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${escapeHtml(title)} · QOR Razedod</title>
    <link rel="icon" href="/static/site/emblem.svg" />
    <link rel="stylesheet" href="/static/site/style.css" />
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
