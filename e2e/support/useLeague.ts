import { after, before } from 'node:test'
import type { Settings } from '../../server/settings'
import { closeBrowser } from './browser'
import { type OpenLeague, openLeague } from './league'

/** A league for the tests of a `describe`; it closes with the browser when they have ended. */
export const useLeague = (changes: Partial<Settings> = {}) => {
  let league: OpenLeague | undefined
  before(async () => {
    league = await openLeague(changes)
  })
  after(async () => {
    await closeBrowser()
    await league?.close()
    // The test runner holds on to every `describe`, and a league is large.
    league = undefined
  })
  return (): OpenLeague => {
    if (!league) throw new Error('The league opens when the first test begins')
    return league
  }
}
