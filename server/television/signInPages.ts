import { writeScript } from '../http/pageScript'
import { escapeHtml } from '../site/sitePages'
import type { TvProvider } from './providers'

/** Address and hidden fields of a form. */
export interface Errand {
  readonly action: string
  readonly fields: Readonly<Record<string, string>>
}

const writeFrame = (
  provider: TvProvider | undefined,
  title: string,
  body: string,
) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${escapeHtml(title)}</title>
    <link rel="icon" href="/static/site/emblem.svg" />
    <link rel="stylesheet" href="/static/site/style.css" />
    ${writeScript('server/television/signInPage.ts')}
  </head>
  <body>
    <main>
      ${
        provider
          ? `<header class="provider" style="color: ${provider.color}"><img src="/pictures/providers/${provider.id}.png" alt="${escapeHtml(provider.name)}" /></header>`
          : '<header><img src="/static/site/emblem.svg" alt="QOR Razedod" /></header>'
      }
      <h1>${escapeHtml(title)}</h1>
      ${body}
    </main>
  </body>
</html>
`

const writeForm = ({ action, fields }: Errand, contents: string, attributes = '') => {
  const kept = Object.entries(fields).map(
    ([name, value]) =>
      `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value)}" />`,
  )
  return `<form method="post" enctype="multipart/form-data" action="${escapeHtml(action)}" ${attributes}>
        ${kept.join('\n        ')}
        ${contents}
      </form>`
}

/** Message about the last attempt, and the name that the user typed. */
export interface Attempt {
  readonly message: string
  readonly name: string
}

const writePassword = (errand: Errand, { message, name }: Attempt) =>
  writeForm(
    errand,
    `<label for="name">Customer name</label>
        <input id="name" name="name" autocomplete="username" autocapitalize="none" value="${escapeHtml(name)}" />
        <label for="password">Password</label>
        <input id="password" name="password" type="password" autocomplete="current-password" />
        <p class="message" role="alert">${escapeHtml(message)}</p>
        <button class="main-button" type="submit">Sign in</button>`,
    'novalidate',
  )

/** First page of a sign-in, shown again after a wrong password. */
export const writeSignIn = (
  provider: TvProvider,
  errand: Errand,
  attempt: Attempt = { message: '', name: '' },
): string =>
  provider.signIn === 'atOnce'
    ? writeFrame(
        provider,
        'You’re at home',
        `<p class="lead">We recognize your home internet, so you don’t need a password.</p>
      ${writeForm(errand, '<button class="main-button" type="submit">Continue</button>', 'data-at-once')}`,
      )
    : writeFrame(
        provider,
        'Sign in',
        `<p class="lead" id="hint">Use the name and password from your TV provider.</p>
      ${writePassword(errand, attempt)}`,
      )

/**
 * Last page. Leads on at once: the script that sends a form couldn't follow a redirect into the app.
 * A browser that can't return to the app by itself asks the user to do so.
 */
export const writeWayOn = (provider: TvProvider, address: string): string =>
  writeFrame(
    provider,
    'You’re signed in',
    `<p class="lead">Go back to the app to watch.</p>
      <p><a class="back" data-at-once href="${escapeHtml(address)}">Back to the app</a></p>`,
  )

export const writeRefusal = (provider: TvProvider, refusal: string, address: string): string =>
  writeFrame(
    provider,
    'You can’t watch with this account',
    `<p class="lead">${escapeHtml(refusal)}</p>
      <p><a class="back" href="${escapeHtml(address)}">Back to the app</a></p>`,
  )

/** Page for links with an unknown provider or an expired code. */
export const writeDeadEnd = (): string =>
  writeFrame(
    undefined,
    'This link has expired',
    '<p class="lead">Go back to the app and choose your TV provider again.</p>',
  )
