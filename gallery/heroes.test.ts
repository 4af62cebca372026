/*
 * Plays the videos of the gallery's heroes page and checks where their player goes. In two of the
 * tests a press opens a player and going back moves it to the dock, from which it is either closed
 * or taken over by the next page. The third starts one of two players side by side and looks at
 * both.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { takePicture } from '../e2e/support/browser'
import { endBurst, galleryOfTests } from './support'

const { open } = galleryOfTests()

const dock = (page: Page) => page.getByTestId('VIDEO_DOCK_SCREEN')
/**
 * An exact name keeps a longer label that contains the same words from matching as well.
 */
const press = (page: Page, name: string) => page.getByRole('button', { exact: true, name }).click()

test('a screen can add its own content around the player, and audio has a poster', async () => {
  const { page, complaints, close } = await open('heroes')
  await press(page, 'With the page’s own list')
  await press(page, 'Every catch of the week')
  await page.getByText('Now: 1').waitFor()
  await page.goBack()
  await dock(page).getByText('A video of 24 seconds').waitFor()
  await dock(page).getByRole('button', { name: 'Close' }).click()

  await endBurst(page)
  await press(page, 'Only audio')
  // The poster is looked for twice: inside the dialog while the player is open, then on the page
  // once the dock is there.
  await page.getByRole('dialog').getByTestId('mediaDetailsCard').waitFor()
  await page.goBack()
  await dock(page).waitFor()
  await page.getByTestId('mediaDetailsCard').waitFor()
  await takePicture(page, 'sound-docked')
  await dock(page).getByRole('button', { name: 'Close' }).click()
  assert.deepEqual(complaints, [])
  await close()
})

test('of two independent players, only the started one plays', async () => {
  const { page, close } = await open('heroes', 'tablet')
  const states = () =>
    page
      .locator('video')
      .evaluateAll((videos: HTMLVideoElement[]) => videos.map(({ paused }) => paused))
  await page.getByRole('button', { exact: true, name: 'Play' }).first().click()
  // `paused` turns false as soon as playback is requested; a time above 0.2 seconds shows that it
  // really runs. A missing video counts as 0, so the wait goes on.
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0.2)
  assert.deepEqual(await states(), [false, true])
  await close()
})

test('a page can play its video in the player that is already open', async () => {
  const { page, complaints, close } = await open('heroes')
  // Waits until the last video of the document plays a source containing `name`. The function runs
  // in the browser, where `name` is out of reach, so it is passed in as `part`.
  const film = (name: string) =>
    page.waitForFunction((part) => {
      const video = [...document.querySelectorAll('video')].at(-1)
      return video?.currentSrc.includes(part) && video.currentTime > 0.2
    }, name)
  await press(page, 'A broken video between two others')
  await film('highlight-1')
  // A handle stays bound to this one element, whereas a locator would search again and also find a
  // replacement.
  const player = await page.locator('video').last().elementHandle()
  await page.goBack()
  await dock(page).waitFor()
  await press(page, 'In the open player')
  await film('highlight-2')
  await dock(page).waitFor({ state: 'detached' })
  // True only if the first element is still in the document, so a newly created player would fail
  // here.
  assert.ok(await player?.evaluate((video) => video.isConnected))
  assert.deepEqual(complaints, [])
  await close()
})
