import path from 'node:path'
import { readMoment } from './season/calendar'

const DAY = 24 * 60 * 60

type Environment = Readonly<Record<string, string | undefined>>

/** Settings from environment variables, the most used ones first. */
export const readSettings = (env: Environment = process.env) => {
  const text = (name: string, fallback: string) => env[name] || fallback
  const number = (name: string, fallback: number) => Number(env[name]) || fallback
  return {
    port: number('PORT', 4100),
    /** "0.0.0.0" opens the server to phones on the same network. */
    host: text('LEAGUE_HOST', '127.0.0.1'),
    /** Where in the season the server starts: week, day and time, such as "7 Thursday 12:00". */
    seasonStart: env.SEASON_START ? readMoment(env.SEASON_START) : undefined,
    /** When the season was at `seasonStart`, in ms. A restarted server can go on from there. */
    seasonStartedAt: number('SEASON_STARTED_AT', Date.now()),
    /** The browser build of the app. */
    webRoot: path.resolve(text('WEB_ROOT', 'dist/web')),
    /** Password of all invented accounts. */
    demoPassword: text('DEMO_PASSWORD', 'touchdown'),
    /** Signs tokens and sessions. If it is empty, the server makes a key of its own. */
    signingKey: text('LEAGUE_SIGNING_KEY', ''),
    /**
     * Where `main.ts` keeps its own key if `signingKey` is empty, so that users stay signed in
     * after a restart. A file beside it keeps which sign-ins have ended.
     */
    signingKeyFile: path.resolve(text('LEAGUE_SIGNING_KEY_FILE', '.tmp/league/signing-key')),
    accessTokenSeconds: number('ACCESS_TOKEN_SECONDS', 60 * 60),
    refreshTokenSeconds: number('REFRESH_TOKEN_SECONDS', 90 * DAY),
    sessionSeconds: number('SESSION_SECONDS', 90 * DAY),
    /** How long the signature from a sign-in proves who the user is. */
    signatureSeconds: number('SIGNATURE_SECONDS', 10 * 60),
    /** Live drafts run this many times faster than in real life. */
    draftPace: number('DRAFT_PACE', 1),
    /** Location that the server assumes for every device. */
    country: text('GEO_COUNTRY', 'US'),
    dma: text('GEO_DMA', '501'),
    zip: text('GEO_ZIP', '10001'),
    /** SHA-256 fingerprints of the keys that sign the Android package, separated by commas. */
    appCertificates: text('APP_CERTIFICATES', ''),
    /** "info" logs every request, "error" only the server's own faults. */
    logLevel: text('LEAGUE_LOG', 'silent'),
  }
}

export type Settings = ReturnType<typeof readSettings>
