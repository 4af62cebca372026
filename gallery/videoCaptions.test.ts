/*
 * Changes the font size of the captions in the player's panel, then closes and reopens the panel
 * with its button. The chosen size has to survive this, and the page may not complain.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { galleryOfTests } from './support'

const { open } = galleryOfTests()

test('without an options menu, a button opens and closes the panel for the captions’ look', async () => {
  const { page, complaints, close } = await open('videoCaptions', 'desktop')
  const player = page.getByRole('group', { name: 'Video Player' }).last()
  const panel = player.getByTestId('controls-closed-captions-styles')
  await panel.getByRole('button', { name: 'Font Size 100%' }).click()
  await panel.getByRole('button', { name: '150%' }).click()
  // The button's name now carries the new size. Pressing it lists the sizes again, with the chosen
  // one named "X 150%".
  await panel.getByRole('button', { name: 'Font Size 150%' }).click()
  await panel.getByRole('button', { name: 'X 150%' }).waitFor()

  // The reopened panel shows the same page as before.
  const opener = player.getByRole('button', { name: 'Closed Captions Styles' })
  await opener.click()
  // The panel leaves the document when closed, so finding it later means it was opened anew.
  await panel.waitFor({ state: 'detached' })
  await opener.click()
  await panel.getByRole('button', { name: 'X 150%' }).waitFor()
  assert.deepEqual(complaints, [])
  await close()
})
