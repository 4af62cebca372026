import { after, before } from 'node:test'
import type { Settings } from '../../server/settings'
import { closeBrowser } from './browser'
import { type OpenLeague, openLeague } from './league'

/** Starts a local league for the tests of a `describe`. Closes it and all open pages after them. */
export const useLeague = (changes: Partial<Settings> = {}) => {
  let league: OpenLeague | undefined
  before(async () => {
    league = await openLeague(changes)
  })
  after(async () => {
    // An open league keeps the process running, so it closes even if the browser didn't start.
    await closeBrowser().finally(() => league?.close())
    // Frees the league's memory, since the test runner keeps a reference to this function.
    league = undefined
  })
  return (): OpenLeague => {
    if (!league) throw new Error('The league opens when the first test begins')
    return league
  }
}
