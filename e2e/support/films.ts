import type { Locator, Page } from 'playwright-core'
import { becomes, goOnBy, repeatUntil } from './waits'

export const button = (within: Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { exact: true, name })

export const player = (page: Page) => page.getByRole('dialog', { name: 'Video player' })

/** Scrolls down on home until the film appears, and opens it. */
export const openFilm = async (page: Page, title: string) => {
  const home = page.getByTestId('home')
  const card = home.getByTestId('VIDEO_CARD').filter({ hasText: title }).first()
  await home.waitFor()
  await repeatUntil(
    page,
    () => card.isVisible(),
    () => home.evaluate((list) => list.scrollBy(0, 400)),
  )
  // While the card is outside the window, the list may remove it again.
  await card.scrollIntoViewIfNeeded()
  await goOnBy(card)
  await player(page).waitFor()
}

export const untilPlaying = (page: Page, from = 0.2) =>
  page.waitForFunction((time) => {
    const video = document.querySelector('video')
    return video && !video.paused && video.currentTime > time
  }, from)

/** The button that shows the controls; it only exists while they are hidden. */
export const areHidden = (page: Page) => button(player(page), 'Show controls')

/** Shows the controls and presses one of them. */
export const press = async (page: Page, name: string) => {
  await becomes(page, () => player(page).getByRole('progressbar').count(), 0)
  await page.keyboard.press('Shift')
  await areHidden(page).waitFor({ state: 'detached' })
  await button(player(page), name).click()
}
