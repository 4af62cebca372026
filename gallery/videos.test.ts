/*
 * Plays videos and stories on the gallery's videos page and checks the player from the outside and
 * the inside: by its buttons and titles, and by the state of the browser's video element. Besides
 * the controls, the tests cover ways to leave the player, failed loading, the order of stories,
 * replaced parts and the events reported to the page. Helpers wait until a film is really running
 * before a test goes on, because presses during loading would make the results depend on timing.
 * The league's server is used directly only to make loading fail.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { takePicture } from '../e2e/support/browser'
import { endBurst, galleryOfTests, placeOf } from './support'

const { league, open } = galleryOfTests()

/**
 * The name must match exactly, or "Mute" would also find "Unmute" and "Play" could find longer
 * names. Of several matches the last one is pressed.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { exact: true, name }).last().click()

/** The title below the video player, which may show the same title itself. */
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).last()

/** The state of the browser's video element. */
const film = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => ({
    isMuted: video.muted,
    isPaused: video.paused,
    time: video.currentTime,
    width: video.videoWidth,
  }))

/**
 * An element that isn't paused may still be loading. A time beyond 0.2 seconds shows that the film
 * has really moved.
 */
const untilPlaying = (page: Page) =>
  page.waitForFunction(() => {
    const video = document.querySelector('video')
    return video && !video.paused && video.currentTime > 0.2
  })

/** The controls disappear after a while, and a tap shows them again. */
const showControls = async (page: Page) => {
  const close = page.getByRole('button', { exact: true, name: 'Close' })
  // The place is measured first, and the tap happens only if "Close" isn't visible. It lands near
  // the left edge at half height, away from the middle of the picture.
  const picture = await placeOf(page.locator('video'))
  if (!(await close.isVisible()))
    await page.mouse.click(picture.x + 60, picture.y + picture.height / 2)
  await close.waitFor()
}

test('a video’s buttons pause, seek and mute, and the playlist plays to its end', async () => {
  const { page, complaints, close } = await open('videos')
  await press(page, 'Two videos')
  await untilPlaying(page)
  await showControls(page)
  await heading(page, /^A kick from 52 yards/).waitFor()
  await takePicture(page, 'video-phone')
  assert.equal((await film(page)).width, 640)

  await press(page, 'Pause')
  assert.equal((await film(page)).isPaused, true)
  const before = (await film(page)).time
  await press(page, 'Seek 10 Seconds Forward')
  // The film is paused here, so only the button can move the time. One second of slack is left:
  // from 3.0 the wait ends at 12.0 or later.
  await page.waitForFunction(
    (time) => (document.querySelector('video')?.currentTime ?? 0) >= time + 9,
    before,
  )
  await press(page, 'Mute')
  await press(page, 'Play')
  assert.deepEqual([(await film(page)).isPaused, (await film(page)).isMuted], [false, true])

  // Brings the controls back before measuring the slider, since it may have disappeared meanwhile.
  // At 97% of its width the film has only a short rest to play, which ends it soon without a long
  // wait.
  const seekNearEnd = async () => {
    await showControls(page)
    const bar = await placeOf(page.getByRole('slider', { name: 'Scrubber' }))
    await page.mouse.click(bar.x + bar.width * 0.97, bar.y + bar.height / 3)
  }
  await seekNearEnd()
  // The title only has to exist in the document, as it may be out of view.
  await heading(page, 'Every touchdown of the week').waitFor({ state: 'attached' })
  await untilPlaying(page)
  // The sound was turned off in the first video and must stay off in the next.
  assert.equal((await film(page)).isMuted, true)
  await seekNearEnd()
  // The end of the last video closes the player.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  // The player lies over a row of the page, and no press inside it may reach that row.
  assert.equal(await page.getByTestId('rowPresses').textContent(), '0')
  assert.deepEqual(complaints, [])
  await close()
})

test('Escape and Close end a video, and the browser’s back button docks it', async () => {
  const { page, close } = await open('videos', 'tablet')
  const address = page.url()
  // Each way is a function, so that it runs only once a new video is playing. After going back,
  // the player is docked and still needs "Close".
  const ways = [
    () => page.keyboard.press('Escape'),
    () => showControls(page).then(() => press(page, 'Close')),
    () => page.goBack().then(() => press(page, 'Close')),
  ]
  for (const leave of ways) {
    await press(page, 'A looping video')
    await untilPlaying(page)
    await leave()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    // Without this pause, the press that opens the next video could be ignored.
    await endBurst(page)
    // Each way of leaving must restore the address from before the video was opened.
    assert.equal(page.url(), address)
  }
  assert.equal(await page.getByTestId('rowPresses').textContent(), '0')

  await press(page, 'A looping video')
  await untilPlaying(page)
  await showControls(page)
  await press(page, 'Fullscreen')
  await page.waitForFunction(() => document.fullscreenElement)
  // In fullscreen, going back first leaves fullscreen only. The video must play on, and "Close" is
  // still needed to end it.
  await page.goBack()
  await page.waitForFunction(() => document.fullscreenElement === null)
  await untilPlaying(page)
  await press(page, 'Close')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await close()
})

test('a video that can’t load shows an error, and "Reload" plays it once it is available', async () => {
  const { page, close } = await open('videos')
  await press(page, 'A missing video')
  await page.getByRole('alert').waitFor()
  await takePicture(page, 'video-gone')
  await press(page, 'Close')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await close()

  // Makes the server drop requests for video files, so a video that normally works shows the error
  // too. A newly opened page is used for it.
  await league().fault('/videos/files/*', 'dropped')
  const second = await open('videos')
  await press(second.page, 'Two videos')
  await second.page.getByRole('alert').waitFor()
  // The files must be available again before "Reload" is pressed.
  await league().mend()
  await press(second.page, 'Reload')
  await untilPlaying(second.page)
  await second.close()
})

test('stories of two footballers follow each other, and keys and swipes switch between the two', async () => {
  const { page, complaints, close } = await open('videos')
  // The page notes the last story as two numbers counted from zero, the footballer and then that
  // footballer's story. So "1/0" is the first story of the second one. The note alone could
  // precede the film, hence the second wait.
  const untilStarted = async (place: string) => {
    await page.getByTestId('lastStory').filter({ hasText: place }).waitFor({ state: 'attached' })
    await untilPlaying(page)
  }
  await press(page, 'Stories of two players')
  await untilStarted('0/1')
  await takePicture(page, 'story-phone')
  assert.equal((await film(page)).width, 360)
  await press(page, 'Previous story')
  await untilStarted('0/0')
  // The down arrow goes to the next footballer, starting with the first story.
  await page.keyboard.press('ArrowDown')
  await untilStarted('1/0')

  // Moves the mouse with the button held, in small steps and slightly downwards, as a hand would.
  // From 60 to 300 is a swipe to the right, which goes back to the footballer before.
  const swipe = async (from: number, to: number) => {
    await page.mouse.move(from, 500)
    await page.mouse.down()
    await page.mouse.move(to, 505, { steps: 8 })
    await page.mouse.up()
  }
  await swipe(60, 300)
  await untilStarted('0/0')
  // There is no footballer before the first, so this swipe must change nothing. The story "0/1"
  // reached further below confirms that it was still "0/0".
  await swipe(60, 300)
  // A swipe that is interrupted doesn't affect the next tap.
  await page.mouse.down()
  await page.mouse.move(200, 505, { steps: 8 })
  // Losing the window's focus interrupts the swipe before the button is released.
  await page.evaluate(() => window.dispatchEvent(new Event('blur')))
  await page.mouse.up()
  await press(page, 'Pause')
  assert.equal((await film(page)).isPaused, true)
  // A held key moves on by one story.
  await page.keyboard.down('ArrowRight')
  // The second "down" is a repeat. If it counted, the stories would move on to "1/0" instead of
  // "0/1".
  await page.keyboard.down('ArrowRight')
  await page.keyboard.up('ArrowRight')
  await untilStarted('0/1')
  // After the last story of the first footballer comes the first story of the second.
  await page.keyboard.press('ArrowRight')
  await untilStarted('1/0')
  await press(page, 'Pause')
  assert.equal((await film(page)).isPaused, true)
  await takePicture(page, 'story-paused')
  await press(page, 'Next story')
  await untilStarted('1/1')
  // This was the last story of the last footballer, so going on closes the player.
  await press(page, 'Next story')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  assert.equal(await page.getByTestId('rowPresses').textContent(), '0')
  assert.deepEqual(complaints, [])
  await close()
})

test('a page can replace the parts that are drawn over its stories', async () => {
  const { page, complaints, close } = await open('videos')
  await press(page, 'Stories with replaced parts')
  await untilPlaying(page)
  // Each of these texts comes from a part that the page supplies itself.
  for (const words of ['Maren Oduya since 2026', 'Chapter 1', 'Paid for by nobody']) {
    await page.getByText(words).waitFor()
  }
  // The page's own button carries its own name, yet it must still mute the real video.
  await press(page, 'Hush')
  await page.getByRole('button', { name: 'Louder' }).waitFor()
  assert.equal((await film(page)).isMuted, true)
  await takePicture(page, 'story-own-frame')
  await press(page, 'Leave The long way back')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  assert.deepEqual(complaints, [])
  await close()
})

test('the player reports each event once', async () => {
  const { page, close } = await open('videos')
  // The page lists the events in the order they came, separated by commas.
  const told = async () => (await page.getByTestId('told').textContent())?.split(', ')
  await press(page, 'A video that reports its events')
  await untilPlaying(page)
  assert.equal((await film(page)).isMuted, true)
  // These events come from opening alone. They are compared as a whole list, so a doubled or an
  // extra event would fail the test just as a missing one would.
  const asked = ['onPresentHero', 'onVolumeChanged 0.5', 'onMutedChanged true', 'onVideoStart 0']
  assert.deepEqual(await told(), asked)

  await showControls(page)
  await press(page, 'Pause')
  await press(page, 'Unmute')
  await press(page, 'Play')
  await press(page, 'Skip Forward')
  // The second video must have started before going back, or its event could be missing from the
  // list or come after the docking.
  await page
    .getByTestId('told')
    .filter({ hasText: 'onVideoStart 1' })
    .waitFor({ state: 'attached' })
  await page.goBack()
  await press(page, 'Close')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  // Leaves out the four events already checked. The rest follows the presses above in order:
  // pause, unmute, play, skip, back and close.
  assert.deepEqual((await told())?.slice(asked.length), [
    'onPlayPauseStopButtonClick false',
    'onMutedChanged false',
    'onPlayPauseStopButtonClick true',
    'onVideoChange 1',
    'onVideoStart 1',
    'onDockHero',
    'onDismissHero',
  ])
  await close()
})

test('a page’s own buttons play, pause, seek and skip its video', async () => {
  const { page, complaints, close } = await open('videos', 'tablet')
  await press(page, 'A video that its page controls')
  // The page can't control the video before the player exists.
  await page.locator('video').waitFor({ state: 'attached' })
  await press(page, 'Go on')
  await untilPlaying(page)
  await press(page, 'Wait')
  await press(page, 'To the sixth second')
  // The video was paused before the jump, so its time stays at exactly 6 and can be compared for
  // equality.
  await page.waitForFunction(() => document.querySelector('video')?.currentTime === 6)
  // Seeking must not start a paused video again.
  assert.equal((await film(page)).isPaused, true)
  await takePicture(page, 'video-in-page')
  await press(page, 'The other one')
  await untilPlaying(page)
  assert.deepEqual(complaints, [])
  await close()
})
