/*
 * Checks in a browser that player cells react to mouse and keyboard, and that failed requests
 * leave their buttons usable. Both tests open the same gallery page, press something and dismiss
 * the dialog that must follow. A missing dialog makes the wait inside the helper fail, so most
 * steps need no assertion of their own.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { endBurst, galleryOfTests } from './support'

const { league, open } = galleryOfTests()

/**
 * Finds the dialog by its title, which checks the title as well, and presses the named button. It
 * returns only when the dialog is gone, so the next press can't hit the old one.
 */
const answer = async (page: Page, title: string, button: string) => {
  const dialog = page.getByRole('alertdialog', { name: title })
  await dialog.getByRole('button', { name: button }).click()
  await dialog.waitFor({ state: 'detached' })
  await endBurst(page)
}

test('a press on the headshot or the name opens the player’s profile, and so do Enter and Space', async () => {
  const { page, close } = await open('playerCells')
  // One pattern is anchored at the end and the other at the start of the accessible name, which
  // tells the headshot's button from the name's.
  for (const name of [/Click to view player info$/, /^Player info for/]) {
    const words = page.getByRole('button', { name }).first()
    // The parent of the button, so the click 30 pixels in from its corner tests the area around
    // the words as well as the words themselves.
    const area = words.locator('..')
    await area.click({ position: { x: 30, y: 30 } })
    await answer(page, 'His profile', 'OK')
    await words.click()
    await answer(page, 'His profile', 'OK')
    for (const key of ['Enter', 'Space']) {
      await words.press(key)
      await answer(page, 'His profile', 'OK')
    }
  }
  // No button may contain another, since nested controls confuse keyboards and screen readers.
  assert.equal(await page.locator('[role=button] [role=button]').count(), 0)
  await close()
})

test('if the connection breaks, adding and dropping a player fail, and the buttons stop loading', async () => {
  const { page, close } = await open('playerCells')
  // The faults are set after the page has opened and before the first press, so they hit only the
  // requests under test.
  await league().fault('/v2/league/team/addplayer', 'dropped')
  await league().fault('/v2/league/team/dropplayer', 'dropped')
  const add = page.getByRole('button', { name: 'Add Player' }).first()
  await add.click()
  await answer(page, 'Add Player Failed', 'OK')
  // Resolves once a button with this name is visible again, which shows that it has left its
  // loading state.
  await add.waitFor()

  // Without first(), a click demands exactly one match, so the page must show a single player who
  // can be dropped.
  const drop = page.getByRole('button', { name: 'Drop player' })
  await drop.click()
  // Cancelling comes first, and the second press then shows that the button still works and asks
  // again.
  await answer(page, 'Are you sure?', 'Cancel')
  await drop.click()
  await answer(page, 'Are you sure?', 'Yes')
  await answer(page, 'Drop Player Failed', 'OK')
  // The button has to come back after the failure, just as the one for adding did.
  await drop.waitFor()
  await close()
})
