/*
 * Operates the video player's controls by touch, mouse, keyboard and remote control on several
 * gallery pages. Most checks read the time shown in the player, or wait for a button whose name
 * tells the state, such as "Pause" while the video plays. Several players share a page, so each
 * test first picks one by the name above it, and all other lookups stay inside that player.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { galleryOfTests, placeOf } from './support'

const { open } = galleryOfTests()

/** The video player below this name on the gallery's page. */
const playerOf = (page: Page, name: string) =>
  page.getByText(name, { exact: true }).locator('..').getByRole('group', { name: 'Video Player' })

/**
 * The exact match matters: otherwise "Mute" would also find "Unmute".
 */
const button = (player: Locator, name: string) => player.getByRole('button', { exact: true, name })

/**
 * In seconds, so 12:25.
 */
const LENGTH = 745

/**
 * Turns the shown time into seconds by taking the part before the slash: "1:05 / 12:25" gives 65.
 * It expects minutes and seconds, and a missing part counts as 0.
 */
const timeOf = async (player: Locator) => {
  const text = await player.getByTestId('controls-current-time').innerText()
  const [minutes = 0, seconds = 0] = text.split(' / ')[0]?.split(':').map(Number) ?? []
  return minutes * 60 + seconds
}

for (const width of [360, 412]) {
  test(`the video controls don’t cover each other in a window ${width} points wide`, async () => {
    const { page, complaints, close } = await open('videoControls')
    await page.setViewportSize({ height: 800, width })
    const player = playerOf(page, 'Paused')
    const line = await placeOf(player.getByRole('slider', { name: 'Scrubber' }))
    // Taps along the whole slider. If another control lay over one of these points, it would get
    // the tap and the time would not follow. At 0.5 the time must be within 5 seconds of 372.5.
    for (const share of [0.03, 0.5, 0.7, 0.8, 0.9, 0.97]) {
      await page.touchscreen.tap(line.x + share * line.width, line.y + line.height / 2)
      assert.ok(Math.abs((await timeOf(player)) - share * LENGTH) < 5, `at ${share}`)
    }
    await button(player, 'Mute').tap()
    await button(player, 'Unmute').waitFor()
    await button(player, 'Toggle options menu').tap()
    await button(player, 'Open Speed controls menu').waitFor()

    const other = playerOf(page, 'With a small window')
    const head = [other.getByRole('heading'), button(other, 'Pip'), button(other, 'Close')]
    const places = await Promise.all(head.map(placeOf))
    const ends = places.map(({ width, x }) => x + width)
    // The index starts at 0 for the second item, so each control is compared with the right edge
    // of the one before it: the heading, then "Pip", then "Close".
    assert.ok(places.slice(1).every(({ x }, index) => x >= (ends[index] ?? 0)))
    assert.deepEqual(complaints, [])
    await close()
  })
}

test('moving the mouse shows the controls, a click plays the video, and the slider sets the volume', async () => {
  const { page, complaints, close } = await open('controlSets', 'desktop')
  const player = playerOf(page, 'In a browser with a mouse')
  const volume = player.getByRole('slider', { name: 'Volume Slider' })
  await volume.scrollIntoViewIfNeeded()
  const { height, width, x, y } = await placeOf(volume)
  // A click in the middle of the slider sets half the volume, and the arrow key below adds 10.
  await page.mouse.click(x + width / 2, y + height / 2)
  assert.equal(await volume.getAttribute('aria-valuenow'), '50')
  await volume.press('ArrowRight')
  assert.equal(await volume.getAttribute('aria-valuenow'), '60')
  await button(player, 'Mute').click()
  // Muting shows as volume 0 on the slider.
  assert.equal(await volume.getAttribute('aria-valuenow'), '0')

  const picture = await placeOf(player)
  // A point on the picture away from its lower edge, so that the click reaches the picture and not
  // a control.
  const beside = { x: picture.x + 200, y: picture.y + picture.height - 200 }
  await page.mouse.click(beside.x, beside.y)
  await button(player, 'Pause').waitFor()
  // The controls go away by themselves while the video plays. Only then does the mouse move below
  // prove that it brings them back.
  await button(player, 'Pause').waitFor({ state: 'detached' })
  await page.mouse.move(beside.x + 100, beside.y)
  await button(player, 'Pause').waitFor()
  assert.deepEqual(complaints, [])
  await close()
})

test('Enter presses once, however long it is held down', async () => {
  const { page, complaints, close } = await open('controlSets', 'desktop')
  const player = playerOf(page, 'In a browser with a mouse')
  // A second "down" without an "up" in between is sent as a repeated key, as when a key is held.
  // If the repeat counted as another press, the state would change twice and end where it began.
  const hold = async () => {
    await page.keyboard.down('Enter')
    await page.keyboard.down('Enter')
    await page.keyboard.up('Enter')
  }
  await player.scrollIntoViewIfNeeded()
  const { height, x, y } = await placeOf(player)
  // Moves the focus to the picture.
  await page.mouse.click(x + 200, y + height - 200)
  await button(player, 'Pause').waitFor()
  await hold()
  await button(player, 'Play').waitFor()
  // The first hold acted on the picture. The second one acts on the focused button, which handles
  // keys in its own way.
  await button(player, 'Play').focus()
  await hold()
  await button(player, 'Pause').waitFor()
  assert.deepEqual(complaints, [])
  await close()
})

/** Presses a key that Playwright doesn't know. */
const pressOnGamepad = (page: Page, key: string) =>
  page.evaluate((key) => {
    const event = new KeyboardEvent('keydown', { bubbles: true, cancelable: true, key })
    // The event bubbles up from the focused element, so handlers further up receive it as they
    // would a real key.
    document.activeElement?.dispatchEvent(event)
  }, key)

test('a remote control or gamepad reaches a television’s controls, and its seek steps add up', async () => {
  const { page, complaints, close } = await open('television', 'tablet')
  const player = playerOf(page, 'A video')
  // Presses a key and waits until the element with this id has the focus, which is also how a key
  // that must not move the focus is checked.
  const press = async (key: string, focused: string) => {
    if (key.startsWith('Gamepad')) await pressOnGamepad(page, key)
    else await page.keyboard.press(key)
    await page.waitForFunction((id) => document.activeElement?.id === id, focused)
  }
  await player.focus()
  await press('ArrowUp', 'controlsPlayPause')
  await press('ArrowLeft', 'seekBackward')
  await press('Enter', 'seekBackward')
  assert.equal(await timeOf(player), 55)
  await press('ArrowUp', 'closedCaption')
  // There is nothing above the captions button, so a second press upwards stays there.
  await press('ArrowUp', 'closedCaption')
  await press('ArrowDown', 'controlsPlayPause')
  await press('ArrowDown', 'CTVScrubber')
  const ahead = ['ArrowRight', 'GamepadDPadRight', 'GamepadLeftThumbstickRight']
  for (const [index, key] of ahead.entries()) {
    await press(key, 'CTVScrubber')
    // Each of the three keys adds 10 seconds to the 55 from above: 65, 75 and 85. The steps must
    // add up even though they follow each other quickly.
    assert.equal(await timeOf(player), 65 + 10 * index)
  }
  await button(player, 'Pause').waitFor({ state: 'detached' })
  // With the controls hidden, the first key only brings them back with the focus on the play
  // button. The time therefore stays at 85 instead of going back.
  await press('ArrowLeft', 'controlsPlayPause')
  assert.equal(await timeOf(player), 85)
  assert.deepEqual(complaints, [])
  await close()
})
