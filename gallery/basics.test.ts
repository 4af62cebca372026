/*
 * Presses buttons, links, rows and switches in a browser, by mouse and by keyboard, and checks
 * what the page then shows. Each test opens the pages it needs and closes them at its end. The
 * buttons page counts presses in one text, which the tests compare with the presses that should
 * count.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { endBurst, galleryOfTests } from './support'

const { open } = galleryOfTests()

test('each button counts a double press once, and a disabled button ignores presses', async () => {
  const { page, close } = await open('buttons', 'tablet')
  const active = await page.getByRole('button', { disabled: false }).all()
  assert.ok(active.length > 40)
  // Clicks by script, since a real double click can be too slow on a busy machine.
  for (const button of active) {
    await button.evaluate((element: HTMLElement) => {
      element.click()
      element.click()
    })
  }
  // Force skips Playwright's wait for an enabled button, which would time out here.
  await page.getByRole('button', { disabled: true }).first().click({ force: true })
  // With 41 active buttons, 82 clicks have to give 41.
  assert.equal(await page.getByTestId('presses').textContent(), String(active.length))
  await close()
})

test('a toggle has a pressed state, and a disabled filter button still reacts to a press', async () => {
  const { page, close } = await open('buttons')
  await page.getByRole('button', { name: 'Stop watching player', pressed: true }).first().waitFor()
  await page.getByRole('button', { name: 'Watch player', pressed: false }).first().waitFor()
  const disabled = page.getByRole('button', { name: 'Set lineup', disabled: true })
  // The role filter also accepts aria-disabled, while :enabled demands that the element itself
  // isn't disabled. Together they find a button that is only announced as disabled.
  await disabled.and(page.locator(':enabled')).first().click({ force: true })
  assert.equal(await page.getByTestId('presses').textContent(), '1')
  await close()
})

test('buttons, links, rows and switches work with the keyboard', async () => {
  const buttons = await open('buttons')
  await buttons.page.getByRole('button', { name: 'Set lineup' }).first().focus()
  for (const key of ['Enter', 'Space']) {
    await buttons.page.keyboard.press(key)
    // Quick presses count as one, so the burst has to end before the next key.
    await endBurst(buttons.page)
  }
  assert.equal(await buttons.page.getByTestId('presses').textContent(), '2')
  await buttons.close()

  const texts = await open('text')
  await texts.page.getByRole('button', { name: 'See all news' }).press('Enter')
  await texts.page.getByRole('button', { name: 'See less' }).waitFor()
  await texts.close()

  const lists = await open('lists')
  await lists.page.getByRole('button', { name: /^Edit rosters/ }).press('Enter')
  await lists.page.getByText('Edit rosters opened').waitFor()
  await lists.page.getByRole('switch', { name: 'Divisions toggle on' }).press('Space')
  await lists.page.getByText('One Table').waitFor()
  await lists.close()
})

test('a press opens a row and flips a switch', async () => {
  const { page, close } = await open('lists')
  await page.getByText('Points for every play').click()
  await page.getByText('Scoring rules opened').waitFor()
  await page.getByRole('switch', { name: 'Divisions toggle on' }).click()
  // The switch's name contains its state, so finding it under the new name proves the flip.
  await page.getByRole('switch', { name: 'Divisions toggle off' }).waitFor()
  assert.ok(await page.getByRole('switch', { name: 'Keepers toggle off' }).isDisabled())
  await close()
})
