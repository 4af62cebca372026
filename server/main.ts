import { createServer } from './createServer'
import { keptSigningKey } from './identity/signingKey'
import { createLeagues } from './leagues/leagues'
import { createSeason } from './season/season'
import { readSettings } from './settings'

const start = async () => {
  const settings = readSettings()
  const { seasonStart: start } = settings
  const season = createSeason({ ...(start && { start }) })
  const signingKey = settings.signingKey || keptSigningKey(settings.signingKeyFile)
  const server = await createServer({
    season,
    leagues: createLeagues(season),
    settings: { signingKey },
  })
  const address = await server.listen({ host: '127.0.0.1', port: settings.port })
  console.log(`The league is open at ${address}`)

  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => server.close())
  }
}

start().catch((error: Error) => {
  console.error(`The league can't open: ${error.message}`)
  process.exitCode = 1
})
