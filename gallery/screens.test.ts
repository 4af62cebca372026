/*
 * Checks how dialogs, scrolling screens, lists and tabs of the gallery behave under keys, mouse,
 * wheel and touch. The tests compare positions in the window, look for the element that has the
 * focus, or wait for a text that only appears after the expected reaction. Where a reaction takes
 * time, they wait for it or poll instead of reading once. Each test opens its own page, so none
 * depends on what another left behind.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { takePicture } from '../e2e/support/browser'
import { becomes, letPass, repeatUntil } from '../e2e/support/waits'
import { galleryOfTests, placeOf } from './support'

const { open } = galleryOfTests()

const hasFocus = (control: Locator) => control.evaluate((node) => node === document.activeElement)

/**
 * Looks at the vertical direction only: the whole height of the control must lie between the top
 * and the bottom of the window.
 */
const isInWindow = async (control: Locator) => {
  const { height, y } = await placeOf(control)
  return y >= 0 && y + height <= (control.page().viewportSize()?.height ?? 0)
}

test('a dialog takes the focus, and returns it after the answer', async () => {
  const { page, close } = await open('alerts')
  const opener = page.getByRole('button', { name: 'Turn off auto-pick' })
  await opener.press('Enter')
  const first = page.getByRole('dialog').getByRole('button', { name: 'TURN OFF' })
  // Combining the button with the focus selector waits until this very button has the focus, which
  // a plain check right after opening might miss.
  await first.and(page.locator(':focus')).waitFor()
  // After the last control, Tab returns to the first.
  for (let step = 0; step < 3; step++) await page.keyboard.press('Tab')
  assert.ok(await hasFocus(first))
  await page.keyboard.press('Enter')
  // The answer opens another dialog.
  await page.getByRole('button', { name: 'OK' }).and(page.locator(':focus')).waitFor()
  await page.keyboard.press('Enter')
  // After the second dialog the focus must be back on the button that opened the first one.
  await opener.and(page.locator(':focus')).waitFor()
  await close()
})

for (const size of ['phone', 'tablet'] as const) {
  test(`a dialog’s buttons stay in view below a long message on a ${size}`, async () => {
    const { page, close } = await open('alerts', size)
    await page.getByRole('button', { name: 'League rules' }).click()
    const answer = page.getByRole('button', { name: 'NOT NOW' })
    await answer.waitFor()
    assert.ok(await isInWindow(answer))
    await takePicture(page, `dialog-${size}`)
    await answer.click()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    await close()
  })

  test(`a screen scrolls inside its frame on a ${size}, and its footer stays`, async () => {
    const { page, close } = await open('screens', size)
    const footer = page.getByRole('button', { name: 'Join league' })
    // The footer's place is measured before scrolling. It serves as the lower limit for the last
    // row and as the place where the footer must still be afterwards.
    const place = await placeOf(footer)
    // The wheel acts on whatever is under the mouse, so the pointer has to be over the list first.
    await page.getByTestId('standings').hover()
    await page.mouse.wheel(0, 1000)
    const last = page.getByTestId('standings').getByText('10. Bye Week Blues')
    const isAboveFooter = async () => {
      const { height, y } = await placeOf(last)
      return y + height <= place.y
    }
    // Scrolling goes on after the wheel event, so the position is polled until the last row has
    // come up above the footer.
    await becomes(page, isAboveFooter, true)
    assert.deepEqual(await placeOf(footer), place)
    await close()
  })
}

/**
 * Playwright's own touchscreen can only tap, so this sends raw touch events through the browser's
 * debugging protocol. The finger moves vertically in ten equal parts: a distance of 200 gives 20,
 * 40 and so on up to 200, and a negative distance moves it up. The end event carries no touch
 * points, because no finger is left on the screen.
 */
const touch = async (page: Page, { x, y }: { x: number; y: number }, distance: number) => {
  const device = await page.context().newCDPSession(page)
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved?: number) =>
    device.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: moved === undefined ? [] : [{ x, y: y + moved }],
    })
  await send('touchStart', 0)
  for (let step = 1; step <= 10; step++) await send('touchMove', (distance * step) / 10)
  await send('touchEnd')
}

test('a pull or the mouse wheel reloads a list, but only at its top', async () => {
  const { page, close } = await open('screens')
  const list = page.getByTestId('standings')
  const { x, y } = await placeOf(list)
  const middle = { x: x + 100, y: y + 60 }
  const week = (number: number) => list.getByText(`WEEK ${number}`).waitFor()

  await touch(page, middle, 200)
  await week(2)
  // Too short a pull, so it must not reload the list.
  await touch(page, middle, 40)
  // The finger moves up by 180 pixels, which scrolls the list down. The long pull after it
  // therefore starts away from the top and only scrolls back, so the list still shows week 2.
  await touch(page, { ...middle, y: y + 200 }, -180)
  await touch(page, middle, 200)
  await week(2)

  // Turns the wheel repeatedly, because a list that is still scrolling doesn't reload.
  await page.mouse.move(middle.x, middle.y)
  // A reload replaces the text for week 2, so its disappearance ends the repetition.
  const isReloaded = async () => !(await list.getByText('WEEK 2').isVisible())
  await repeatUntil(page, isReloaded, async () => {
    await page.mouse.wheel(0, -400)
    await letPass(page, 500)
  })
  await week(3)
  await close()
})

test('the share dialog fits on a small phone and confirms a copied text', async () => {
  const { page, close } = await open('screens')
  await page.setViewportSize({ height: 740, width: 360 })
  // Without these permissions the page could not read the clipboard back for the check below.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.getByRole('button', { name: 'Share' }).click()
  const dialog = page.getByRole('alertdialog', { name: 'Share' })
  const { width, x } = await placeOf(dialog)
  // The dialog's left and right edges must both lie within the 360 pixels of the window.
  assert.ok(x >= 0 && x + width <= 360)
  await dialog.getByRole('button', { name: 'Copy' }).click()
  await dialog.getByRole('button', { name: 'Copied' }).waitFor()
  assert.match(await page.evaluate(() => navigator.clipboard.readText()), /^Click to sign up/)
  await close()
})

test('a banner in a list learns when it comes into view', async () => {
  const { page, close } = await open('screens')
  // Waiting for this text first proves that the later one is caused by scrolling.
  await page.getByText('The banner is out of view').waitFor()
  await page.getByTestId('listWithBanner').hover()
  await page.mouse.wheel(0, 1000)
  await page.getByText('The banner is in view').waitFor()
  await close()
})

test('Tab skips the content of other tabs', async () => {
  const { page, close } = await open('tabs')
  await page.getByRole('tab', { name: 'Scoring' }).press('Enter')
  await page.getByText('Reception: 1 point').waitFor()
  // Collects the text of each control that Tab reaches. The list must hold the three rows of the
  // open tab and then a control after them, with nothing from the tabs that aren't shown.
  const reached: (string | null)[] = []
  for (let step = 0; step < 4; step++) {
    await page.keyboard.press('Tab')
    reached.push(await page.locator(':focus').textContent())
  }
  assert.deepEqual(reached, [
    'Passing touchdown: 4 points',
    'Reception: 1 point',
    'Fumble lost: −2 points',
    'Best Available',
  ])
  await close()
})

test('tabs change with a key, a press and a swipe', async () => {
  const { page, close } = await open('tabs')
  // Finds the tab only if it is marked as selected, so waiting for it proves the change.
  const current = (name: string) => page.getByRole('tab', { name, selected: true }).waitFor()
  await page.getByRole('tab', { name: 'Scoring' }).press('Space')
  await current('Scoring')
  await page.getByRole('tab', { name: 'League' }).press('Enter')
  await current('League')
  await page.getByRole('tab', { name: 'Lineup' }).click()
  await current('Lineup')

  const { x, y } = await placeOf(page.getByText('12 teams'))
  // Swipes 250 pixels to the left, which moves from the first tab to the one after it. The text of
  // the open tab only serves as a point to start from.
  await page.mouse.move(x + 250, y)
  await page.mouse.down()
  await page.mouse.move(x, y, { steps: 10 })
  await page.mouse.up()
  await current('Scoring')
  await close()
})
