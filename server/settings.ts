import path from 'node:path'
import { readMoment } from './season/calendar'

const DAY = 24 * 60 * 60

type Environment = Readonly<Record<string, string | undefined>>

/** What can be set from outside, in the order of likely use. */
export const readSettings = (env: Environment = process.env) => {
  const text = (name: string, fallback: string) => env[name] || fallback
  const number = (name: string, fallback: number) => Number(env[name]) || fallback
  return {
    port: number('PORT', 4100),
    /** "0.0.0.0" opens the league to the phones of the same network. */
    host: text('LEAGUE_HOST', '127.0.0.1'),
    /** Week, day and time at which the season stands when the league opens: "7 Thursday 12:00". */
    seasonStart: env.SEASON_START ? readMoment(env.SEASON_START) : undefined,
    /** The browser build of the app. */
    webRoot: path.resolve(text('WEB_ROOT', 'dist/web')),
    /** Signs in to every invented account. */
    demoPassword: text('DEMO_PASSWORD', 'touchdown'),
    /** Signs tokens and sessions; without one they end with the process. */
    signingKey: text('LEAGUE_SIGNING_KEY', ''),
    /** Where `main.ts` keeps a key of its own making, so that a restart signs nobody out. */
    signingKeyFile: path.resolve(text('LEAGUE_SIGNING_KEY_FILE', '.tmp/league/signing-key')),
    accessTokenSeconds: number('ACCESS_TOKEN_SECONDS', 60 * 60),
    refreshTokenSeconds: number('REFRESH_TOKEN_SECONDS', 90 * DAY),
    sessionSeconds: number('SESSION_SECONDS', 90 * DAY),
    /** How long an account's signature proves who its user is. */
    signatureSeconds: number('SIGNATURE_SECONDS', 10 * 60),
    /** How many times faster than life live drafts go. */
    draftPace: number('DRAFT_PACE', 1),
    /** Where the configuration service takes every device to be. */
    country: text('GEO_COUNTRY', 'US'),
    dma: text('GEO_DMA', '501'),
    zip: text('GEO_ZIP', '10001'),
    /** SHA-256 fingerprints of the keys that sign the Android package, with commas between them. */
    appCertificates: text('APP_CERTIFICATES', ''),
    /** "info" writes a line for each request; "error" only the league's own faults. */
    logLevel: text('LEAGUE_LOG', 'silent'),
  }
}

export type Settings = ReturnType<typeof readSettings>
