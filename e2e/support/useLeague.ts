import { after, before } from 'node:test'
import type { Settings } from '../../server/settings'
import { closeBrowser } from './browser'
import { type OpenLeague, openLeague } from './league'

/** Opens a league for the tests of a `describe`, and closes it with the browser after them. */
export const useLeague = (changes: Partial<Settings> = {}) => {
  let league: OpenLeague | undefined
  before(async () => {
    league = await openLeague(changes)
  })
  after(async () => {
    // An open league would keep the process running after a browser that couldn’t start.
    await closeBrowser().finally(() => league?.close())
    // Frees the league's memory, since the test runner keeps a reference to this function.
    league = undefined
  })
  return (): OpenLeague => {
    if (!league) throw new Error('The league opens when the first test begins')
    return league
  }
}
