/*
 * Operates the form controls of the gallery with mouse and keyboard: search, password, bid and
 * message fields, dropdowns, a stepper and a checkbox. Each test hands its steps to `withPage`,
 * which opens the named page, runs them, requires that the page had no complaints and closes it.
 * The tests of dropdowns also follow the browser's history, since a list must close without
 * leaving the page.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { becomes } from '../e2e/support/waits'
import { galleryOfTests } from './support'

const { open } = galleryOfTests()

/**
 * `complaints` is compared after `operate` has finished, so it covers everything the steps caused.
 */
const withPage = async (name: string, operate: (page: Page) => Promise<void>) => {
  const { page, complaints, close } = await open(name)
  await operate(page)
  assert.deepEqual(complaints, [])
  await close()
}

test('a press or a key cancels a search, with or without text', () =>
  withPage('inputs', async (page) => {
    const search = page.getByLabel('Search players')
    // Both search fields can show this button, hence `first`. After the press one is left, which
    // the count below confirms.
    const cancel = page.getByRole('button', { name: 'Cancel' }).first()

    await search.click()
    await cancel.click()
    await page.getByText('Cancelled 1 times').waitFor()
    // The remaining button belongs to the other search field, which contains text.
    assert.equal(await page.getByRole('button', { name: 'Cancel' }).count(), 1)

    // The filter removes a player who doesn't match; his return at the end shows that cancelling
    // also resets the list.
    await search.fill('monroe')
    await page.getByText('Amari Westbrook').waitFor({ state: 'detached' })
    // Tab moves from the field to its cancel button, and Enter presses it without a mouse.
    await search.press('Tab')
    await page.keyboard.press('Enter')
    await page.getByText('Cancelled 2 times').waitFor()
    assert.equal(await search.inputValue(), '')
    await page.getByText('Amari Westbrook').waitFor()
  }))

test('the eye button shows a password, and the cursor of a bid stays at the end', () =>
  withPage('inputs', async (page) => {
    const password = page.getByRole('textbox', { name: 'League password' })
    assert.equal(await password.getAttribute('type'), 'password')
    await page.getByRole('button', { name: 'Show password' }).click()
    // Passes for any other type and also if the attribute is gone, as both leave the text
    // readable.
    assert.notEqual(await password.getAttribute('type'), 'password')

    const bid = page.getByRole('textbox', { name: 'Your bid' })
    // The click near the left edge and the Home key both try to move the cursor to the front; it
    // has to come back to position 2.
    await bid.click({ position: { x: 5, y: 10 } })
    await bid.press('Home')
    await becomes(page, () => bid.evaluate((field: HTMLInputElement) => field.selectionStart), 2)
    await page.keyboard.type('5')
    // A 5 typed behind 17 gives 175, while at the front it would give 517.
    assert.equal(await bid.inputValue(), '175')
  }))

test('a posted message appears, and its field is emptied and loses the focus', () =>
  withPage('inputs', async (page) => {
    const field = page.getByPlaceholder('Message your league')
    await field.click()
    await page.keyboard.type('Draft me a kicker')
    // `disabled: false` matches the button only once it is enabled, so the click waits until the
    // typed text is accepted.
    await page.getByRole('button', { disabled: false, name: 'Post' }).click()
    await page.getByText('Draft me a kicker').waitFor()
    assert.equal(await field.inputValue(), '')
    assert.equal(await field.evaluate((element) => element === document.activeElement), false)
  }))

test('a dropdown with nothing chosen accepts its first option, and a numeric value stays a number', () =>
  withPage('choices', async (page) => {
    const day = page.getByRole('combobox', { name: 'Draft date' })
    await day.selectOption({ label: 'Friday, Aug 28' })
    // The option is chosen by its label, but the page reports its value, an ISO date.
    await page.getByText('Choice 0: 2026-08-28').waitFor()

    const week = page.getByRole('combobox', { name: 'Week, default' })
    await week.focus()
    await week.press('ArrowDown')
    // The label only shows if the value is still a number.
    await page.getByTestId('selectedOptionLabel').getByText('Week 4').waitFor()
  }))

const WAYS_OUT = {
  'the browser’s back': (page: Page) => page.goBack(),
  Escape: (page: Page) => page.keyboard.press('Escape'),
}

test('a press on an option chooses it, and Escape and the browser’s back button only close the list', () =>
  withPage('choices', async (page) => {
    const duration = page.getByRole('button', { name: 'Duration, default' })
    const options = page.getByRole('radio')
    await duration.click()
    // Exactly one of the options is marked as chosen when the list opens.
    assert.equal(await options.and(page.locator('[aria-checked=true]')).count(), 1)
    await page.getByRole('radio', { name: 'Next four weeks option' }).click()
    await options.first().waitFor({ state: 'detached' })
    await duration.getByText('4 weeks').waitFor()

    // Each round reopens the list with the keyboard and leaves it another way. The address must
    // still end in `choices`, so going back closes the list and not the page.
    for (const leave of Object.values(WAYS_OUT)) {
      await duration.press('Enter')
      await page.getByRole('dialog').waitFor()
      await leave(page)
      await options.first().waitFor({ state: 'detached' })
      assert.match(page.url(), /choices$/)
    }
  }))

// An empty name opens the start page. The path is start, choices, start again through the option.
// One step back must reach choices and the next the start, so the closed list may not leave an
// entry of its own in the history.
test('if an option opens another screen, going back once returns to the dropdown', () =>
  withPage('', async (page) => {
    await page.getByText('choices').click()
    await page.getByRole('button', { name: 'Change team logo' }).click()
    await page.getByRole('radio', { name: 'Use a club logo option' }).click()
    await page.waitForURL(/\/$/)
    await page.goBack()
    await page.waitForURL(/choices$/)
    await page.goBack()
    await page.waitForURL(/\/$/)
  }))

test('a stepper stops at its limit, and the space bar ticks a checkbox', () =>
  withPage('choices', async (page) => {
    const value = page.getByTestId('stepperValue')
    // One press reaches the limit of 4, and the button is then disabled.
    await page.getByRole('button', { name: 'More' }).click()
    assert.equal(await value.textContent(), '4')
    assert.ok(await page.getByRole('button', { name: 'More' }).isDisabled())

    const box = page.getByRole('checkbox', { name: 'Round 2, pick 7' })
    // `press` focuses the box before it sends the key, so no click is involved until the box is
    // unticked below.
    await box.press(' ')
    assert.ok(await box.isChecked())
    await box.click()
    assert.ok(!(await box.isChecked()))
  }))
