/*
 * Opens the drawer of games below a video, chooses another game in it and leaves it again, once by
 * taps and once with the arrow keys. The page itself shows which video is being watched and how
 * often the guide was opened, and the tests read these texts. Focus and choice change with a
 * delay, so both are polled.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { accessibilityFaults } from '../e2e/support/accessibility'
import { takePicture } from '../e2e/support/browser'
import { becomes } from '../e2e/support/waits'
import { endBurst, galleryOfTests } from './support'

const { open } = galleryOfTests()

for (const size of ['phone', 'tablet'] as const) {
  test(`on a ${size}, taps open the drawer, choose a game and close the drawer`, async () => {
    const { page, complaints, close } = await open('videoDrawer', size)
    const player = page.getByRole('group', { name: 'Video Player' }).first()
    const game = player.getByRole('button', { name: /, Halftime/ })
    await player.getByText('More games').click()
    await player.getByText('On air now').waitFor()
    // The open drawer takes the place of the usual controls.
    assert.equal(await player.getByRole('button', { name: 'Fullscreen' }).count(), 0)
    // The pause lets the player accept the next press, and the picture below shows a settled
    // drawer.
    await endBurst(page)
    await takePicture(page, `${size}-drawer`)
    assert.deepEqual(await accessibilityFaults(page), [])
    await game.click()
    await becomes(page, () => page.getByTestId('watched').textContent(), 'second')
    // The drawer's title also closes it, after which the games must be gone from the document.
    await player.getByText('On air now').click()
    await player.getByText('More games').waitFor()
    assert.equal(await game.count(), 0)
    assert.deepEqual(complaints, [])
    await close()
  })
}

test('the arrow keys of a remote control reach the guide, the drawer and the controls', async () => {
  const { page, complaints, close } = await open('videoDrawer', 'tablet')
  const player = page.getByRole('group', { name: 'Video Player' }).last()
  const focused = () => page.evaluate(() => document.activeElement?.id)
  // Presses arrow keys one after another without waiting, so the focus must keep up with them.
  const walk = async (...keys: readonly string[]) => {
    for (const key of keys) await page.keyboard.press(`Arrow${key}`)
  }
  await player.getByRole('button', { name: 'Stop' }).focus()
  // Up and then left from "Stop" leads to the guide, whose opening the page counts.
  await walk('Up', 'Left')
  await page.keyboard.press('Enter')
  assert.equal(await page.getByTestId('guides').textContent(), '1')
  // Down once returns to the controls, and once more enters the drawer.
  await walk('Down', 'Down')
  await becomes(page, focused, 'drawerItem')
  await takePicture(page, 'television-drawer')
  // Right moves to the second game, which Enter then plays.
  await walk('Right')
  await page.keyboard.press('Enter')
  await becomes(page, () => page.getByTestId('watched').textContent(), 'second')
  await walk('Up')
  await becomes(page, focused, 'controlsPlayPause')
  await walk('Down')
  await becomes(page, focused, 'drawerItem')
  assert.deepEqual(complaints, [])
  await close()
})
