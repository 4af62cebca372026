/*
 * Checks which choices in the video player outlast a film. The captions and their look, as well as
 * the volume, must carry over to the next film, while the speed must return to normal. Both tests
 * change these settings in one film, close it, open another and read the state from the video
 * element and the computed style. The desktop test also loads the app anew in the same profile.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { button, openFilm, player, press, untilPlaying } from './support/films'
import { useLeague } from './support/useLeague'
import { becomes } from './support/waits'

/**
 * Lists words from the captions of both films, so it finds whichever line is on screen at the
 * moment.
 */
const line = (page: Page) => player(page).getByText(/kicker takes|full house|high|good!|crowd/)

/** The style of the captions. */
const lookOf = (page: Page) =>
  line(page).evaluate((words) => {
    // Computed styles come in fixed forms: colours as `rgb(…)` and sizes in pixels, so
    // `parseFloat` turns '24px' into 24.
    const { color, fontSize, textShadow } = getComputedStyle(words)
    return { color, hasEdge: textShadow !== 'none', size: Number.parseFloat(fontSize) }
  })

/** The state of the video element. */
const film = (page: Page) =>
  page
    .locator('video')
    .evaluate(({ playbackRate, volume }: HTMLVideoElement) => ({ playbackRate, volume }))

/**
 * Opens a setting, picks the option and returns to the list of settings. The last step is what
 * allows several calls in a row.
 */
const choose = async (page: Page, setting: string, option: string) => {
  for (const name of [
    `Choose ${setting}`,
    `Choose ${setting} ${option}`,
    'Return to previous options menu',
  ]) {
    await button(player(page), name).click()
  }
}

/** Chooses a higher speed in the menu, and a lower volume by a key. */
const speedUp = async (page: Page) => {
  await press(page, 'Toggle options menu')
  await button(player(page), 'Open Speed controls menu').click()
  await button(player(page), 'Set speed to 1.25x').click()
  // Closes only the menu. The player stays open for the volume key and needs another Escape of its
  // own.
  await page.keyboard.press('Escape')
  await page.keyboard.press('ArrowDown')
}

/** Speeds a film up, closes it, and opens another one. */
const leaveFasterFilm = async (page: Page) => {
  await speedUp(page)
  // Makes sure that both changes have arrived before the film is closed; otherwise normal speed in
  // the next film would prove nothing. One press of the key lowers the volume from 1 to 0.9.
  await becomes(page, () => film(page), { playbackRate: 1.25, volume: 0.9 })
  await page.keyboard.press('Escape')
  // Until the old player is gone, the steps for the next film could find the wrong one.
  await player(page).waitFor({ state: 'detached' })
  await openFilm(page, 'Opening night')
  await untilPlaying(page)
}

describe('captions', () => {
  const league = useLeague()

  test('on a phone, captions have no styles to choose, and the next film is at normal speed', async () => {
    const profile = await newProfile('phone')
    const { complaints, page } = await openApp(profile, league().origin)
    await openFilm(page, 'Two minutes of kicks')
    await untilPlaying(page)
    await press(page, 'Toggle options menu')
    await button(player(page), 'Open Captions controls menu').click()
    await button(player(page), 'Turn captions on').click()
    assert.equal(await button(player(page), 'Choose captions style').count(), 0)
    await takePicture(page, 'phone-captions-menu')
    await isAccessible(page)
    await page.keyboard.press('Escape')
    await line(page).waitFor()
    await leaveFasterFilm(page)
    // Nobody has turned captions on in this film, so the choice must come from the one before.
    await line(page).waitFor()
    assert.deepEqual(await film(page), { playbackRate: 1, volume: 0.9 })
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a computer, the captions’ look also applies to the next film and after a restart', async () => {
    const profile = await newProfile('desktop')
    const { complaints, page } = await openApp(profile, league().origin)
    await openFilm(page, 'Two minutes of kicks')
    await untilPlaying(page)
    await press(page, 'Closed Captions')
    await line(page).waitFor()
    // Measured before any style is chosen, because 150% is relative to this size: 20 pixels would
    // have to become 30.
    const before = await lookOf(page)

    await press(page, 'Toggle options menu')
    await button(player(page), 'Open Captions controls menu').click()
    await button(player(page), 'Choose captions style').click()
    await choose(page, 'Font Size', '150%')
    await choose(page, 'Font Color', 'Yellow')
    await choose(page, 'Edge Style', 'Uniform')
    await takePicture(page, 'desktop-captions-styling')
    await isAccessible(page)
    await page.keyboard.press('Escape')
    const chosen = { color: 'rgb(255, 255, 0)', hasEdge: true, size: before.size * 1.5 }
    await becomes(page, () => lookOf(page), chosen)
    await takePicture(page, 'desktop-captions-styled')
    await leaveFasterFilm(page)
    await becomes(page, () => lookOf(page), chosen)
    assert.deepEqual(await film(page), { playbackRate: 1, volume: 0.9 })

    // Loads the whole app again, so what was kept only in memory is lost. The look and the volume
    // must come from the profile's storage.
    await page.goto(league().origin)
    await openFilm(page, 'Opening night')
    await untilPlaying(page)
    await becomes(page, () => lookOf(page), chosen)
    assert.deepEqual(await film(page), { playbackRate: 1, volume: 0.9 })
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
