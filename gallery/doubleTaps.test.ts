import assert from 'node:assert/strict'
import { test } from 'node:test'
import { tapsOn } from '../e2e/support/taps'
import { letPass } from '../e2e/support/waits'
import { endBurst, galleryOfTests } from './support'

const { open } = galleryOfTests()

/** What a tap opens: its page in the gallery, the button that opens it, and one that closes it. */
const OPENED = [
  ['an alert', 'alerts', 'Signed out', 'OK'],
  ['a list of options', 'choices', 'Duration, default', 'Cancel'],
  [
    'a page of the video player’s menu',
    'videoControls',
    'Open Speed controls menu',
    'Return to previous options menu',
  ],
] as const

for (const [name, address, opener, closer] of OPENED) {
  test(`the second tap of a double tap that opens ${name} does nothing, but what follows counts`, async () => {
    const { page, complaints, close } = await open(address)
    const tap = await tapsOn(page.getByRole('button', { name: opener }))
    const closing = page.getByRole('button', { name: closer })
    const tapTwice = async () => {
      const start = Date.now()
      await tap(start)
      await closing.waitFor()
      // The page handles the second tap late.
      await letPass(page, 500)
      await tap(start + 150)
      await letPass(page, 500)
      assert.ok(await closing.isVisible())
    }
    await tapTwice()
    await tap()
    await closing.waitFor({ state: 'detached' })

    await endBurst(page)
    await tapTwice()
    // Some screen readers click like this, without `mousedown`.
    await closing.dispatchEvent('click', { detail: 1 })
    await closing.waitFor({ state: 'detached' })
    assert.deepEqual(complaints, [])
    await close()
  })
}
