/*
 * Plays special events and channel shows and checks which stream is running. The server's clock
 * and the browser's clock are separate, so a test that crosses the end of a show has to move both.
 * followStreams begins before the first video opens, and its result is polled after each choice.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { MINUTE } from '@/util/durations'
import { LEAGUE_CHANNEL, showsOf } from '../server/videos/schedule/channels'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import { button } from './support/films'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy } from './support/waits'
import { allowLocation, followStreams, untilPlaying } from './support/watching'

/** The late games are live. */
const SUNDAY = { week: 7, day: 'Sunday', time: '17:30' } as const

/** The button of a show or channel. */
const show = (page: Page, name: string) =>
  page.getByRole('group', { exact: true, name }).getByRole('button')

/** All games of the week are over. */
const MONDAY_NIGHT = { week: 7, day: 'Monday', time: '23:45' } as const

describe('shows and special events', () => {
  const league = useLeague({ seasonStart: SUNDAY })
  afterEach(() => league().mend())

  const openWatch = async (origin: string, size: SizeName) => {
    const profile = await newProfile(size)
    await allowLocation(profile)
    // Replaces the page's timers with ones that the test can move. It has to happen before the app
    // opens, or the app would start with the real ones.
    await profile.clock.install()
    const opened = await openApp(profile, origin)
    const stream = followStreams(opened.page)
    await goOnBy(button(opened.page, 'Watch live'))
    return { ...opened, profile, stream }
  }

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, a special event and a show play, and the channel continues with its next show`, async () => {
      const { clock, origin, season } = league()
      const { showTime } = LEAGUE_CHANNEL
      // Shows start at multiples of showTime. With 30-minute shows and 29 minutes gone, 1 minute
      // is left, so the clock moves on by that minute to the start of the next show.
      const left = showTime - (season.now() % showTime)
      // The current show has to last until the test has opened it.
      if (left < 2 * MINUTE) clock.putForward(left)
      // Shows play even without the list of TV providers, which is only needed to sign in with one.
      await league().fault('/v1/identityProviders', 'broken', { times: 99 })
      const { complaints, page, profile, stream } = await openWatch(origin, size)
      await goOnBy(show(page, 'Twelve Hours for New Fields'))
      await becomes(page, stream, 'telethon-7')
      await untilPlaying(page)
      await takePicture(page, `${size}-watch-event`)
      await isAccessible(page)

      // The window is a little longer than one show. Even if the current one starts exactly now,
      // the next begins at now + showTime and is still included.
      const [now, next] = showsOf(LEAGUE_CHANNEL, season.now(), season.now() + showTime + 1)
      assert.ok(now && next)
      await goOnBy(show(page, now.title))
      await becomes(page, stream, now.streamId)
      await untilPlaying(page)
      // The server goes first, so that it already has the next show when the page's timers fire
      // and ask for it.
      clock.putForwardTo(next.startsAt)
      // Moves by a whole show, which is at least the time that was left, so the page passes the
      // change as well.
      await page.clock.fastForward(next.startsAt - now.startsAt)
      await show(page, now.title).waitFor({ state: 'detached' })
      await show(page, next.title).waitFor()
      await untilPlaying(page)
      await takePicture(page, `${size}-watch-next-show`)
      // The title changes but the stream doesn't: the channel goes on without loading another
      // video.
      assert.equal(await stream(), now.streamId)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }
})

describe('after the week’s last game', () => {
  const league = useLeague({ seasonStart: MONDAY_NIGHT })

  test('"Watch live" plays a show', async () => {
    const profile = await newProfile('phone')
    await allowLocation(profile)
    const { complaints, page } = await openApp(profile, league().origin)
    const stream = followStreams(page)
    await goOnBy(button(page, 'Watch live'))
    // No game is live any more, so the button has to lead to the league channel's first stream.
    await becomes(page, stream, LEAGUE_CHANNEL.ids[0])
    await untilPlaying(page)
    await takePicture(page, 'phone-watch-after-the-games')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
