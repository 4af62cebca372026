/*
 * Opens articles, which the app shows in a frame, and checks what happens around them: links,
 * videos, failed loads and addresses that aren't articles. The helpers reach into the frame
 * through its heading, so they wait until an article is there. As the tests need links to chosen
 * addresses, they add their own below the heading and press them. Failures come from faults set on
 * the league, which are mended before 'Try again' is pressed.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import { useLeague } from './support/useLeague'

/** Articles on home. */
const stories = (page: Page) => page.getByRole('button').filter({ hasText: '• By' })

const article = (page: Page) => page.frameLocator('[data-testid="article"] iframe')
const headline = (page: Page) => article(page).getByRole('heading')

/**
 * Asks the frame itself for its location, so the result includes what the app added to the address
 * and follows the reader from article to article.
 */
const addressOf = async (page: Page) =>
  new URL(await headline(page).evaluate(() => window.location.href))

const readOn = (page: Page) => article(page).getByRole('link', { name: 'Read on' })

/**
 * The link exists only in the document that is loaded now. The next article starts without it, so
 * 'Read on' stays unique as long as one link is added per article.
 */
const addLink = (page: Page, href: string) =>
  headline(page).evaluate((heading, address) => {
    const link = document.createElement('a')
    link.href = address
    link.textContent = 'Read on'
    heading.after(link)
  }, href)

const pressLink = async (page: Page, href: string) => {
  await addLink(page, href)
  await readOn(page).click()
}

describe('articles', () => {
  const league = useLeague()
  const addressOfArticle = (slug: string) => `${league().origin}/_vuzazad-app/articles/${slug}`
  // The article's address has to be encoded to fit into a parameter: `://` becomes `%3A%2F%2F`.
  // Otherwise its own special characters could be read as part of the outer address.
  const openArticle = (slug: string) =>
    `/home/article?title=News&url=${encodeURIComponent(addressOfArticle(slug))}`

  for (const size of ['phone', 'tablet'] as const satisfies readonly SizeName[]) {
    test(`on a ${size}, the newest story opens from home and its video plays in the app`, async () => {
      const profile = await newProfile(size)
      const { page, complaints } = await openApp(profile, league().origin)
      const card = stories(page).first()
      // Read before the click, while the card is in view. The card shows more than the title, so
      // the check below looks for the title within these words.
      const words = await card.textContent()
      await card.click()
      const title = await headline(page).textContent()
      assert.ok(title && words?.includes(title), `"${title}" opened from "${words}"`)
      await takePicture(page, `${size}-article`)
      await isAccessible(page)

      await article(page).getByRole('button', { name: 'Play video' }).click()
      // Searches the app's own document, which doesn't include the frame's, so a video that played
      // inside the article wouldn't count. A time beyond 0.2 seconds shows that the film really
      // moves.
      await page.waitForFunction(() => {
        const video = document.querySelector('video')
        return video && !video.paused && video.currentTime > 0.2
      })
      await takePicture(page, `${size}-article-video`)
      await page.keyboard.press('Escape')
      await headline(page).waitFor()
      await page.goBack()
      await card.waitFor()
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('links between articles open in the app, and links to other sites in the browser', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin, openArticle('trade-table-manners'))
    await headline(page).waitFor()
    // `addressOfArticle` adds no parameters, so whatever is found here was put there by the app.
    const { searchParams } = await addressOf(page)
    assert.deepEqual(
      ['title', 'zone', 'remove_shell'].map((name) => searchParams.get(name)),
      ['News', 'article', ''],
    )

    await pressLink(page, addressOfArticle('bye-week-survival'))
    await headline(page).getByText('How to survive bye weeks').waitFor()
    assert.equal((await addressOf(page)).searchParams.get('title'), 'News')

    // The same server with another host name, which the app doesn't know.
    const elsewhere = `${league().origin.replace('127.0.0.1', 'localhost')}/league-site/help`
    // The wait begins before the press, as the new tab could otherwise open unnoticed.
    const opened = profile.waitForEvent('page')
    await pressLink(page, elsewhere)
    await (await opened).waitForURL(elsewhere)
    // The article must still be there behind the new tab.
    await headline(page).getByText('How to survive bye weeks').waitFor()
    await profile.close()
  })

  test('closing a video returns to its article, even if another article has opened behind it', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await stories(page).first().click()
    const report = (await headline(page).textContent()) ?? ''
    const { href } = await addressOf(page)
    await pressLink(page, addressOfArticle('bye-week-survival'))
    await headline(page).getByText('How to survive bye weeks').waitFor()
    // Goes back to the report by a link and not by the back button, so the same article is in the
    // history twice, with another one in between.
    await pressLink(page, href)
    await headline(page).getByText(report).waitFor()

    const play = article(page).getByRole('button', { name: 'Play video' })
    const player = page.getByRole('dialog')
    const close = () => page.keyboard.press('Escape')
    // Closing the player once must not use up the way back: after a second opening, the report
    // still has to be the article behind it.
    await play.click()
    await player.waitFor()
    await close()
    await play.click()
    await player.waitFor()
    assert.equal(await headline(page).textContent(), report)

    await addLink(page, addressOfArticle('trade-table-manners'))
    // The player covers the article, so a real click would wait for the link to be uncovered. The
    // event reaches it directly.
    await readOn(page).dispatchEvent('click')
    await headline(page).getByText('Good manners for the trade deadline').waitFor()
    await close()
    // The article behind the player is now the one about trades, but closing must lead to the
    // report, where the video was started.
    await headline(page).getByText(report).waitFor()
    await profile.close()
  })

  test('an article that can’t be loaded says so and can be tried again', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await league().fault('/_vuzazad-app/articles/bye-week-survival', 'dropped')
    await page.goto(league().origin + openArticle('bye-week-survival'))
    await page.getByText("You're offline").waitFor()
    await league().mend()
    await page.getByRole('button', { name: 'Try again' }).click()
    await headline(page).waitFor()
    // The second try must load the address with the app's parameters, not the bare one.
    assert.equal((await addressOf(page)).searchParams.get('zone'), 'article')

    // The same failure again, but now on the way from one article to the next instead of at the
    // start.
    await league().fault('/_vuzazad-app/articles/trade-table-manners', 'dropped')
    await pressLink(page, addressOfArticle('trade-table-manners'))
    await page.getByText("You're offline").waitFor()
    await league().mend()
    await page.getByRole('button', { name: 'Try again' }).click()
    await headline(page).getByText('Good manners for the trade deadline').waitFor()
    await profile.close()
  })

  test('if the server refuses a page, the app shows its own message', async () => {
    const profile = await newProfile('phone')
    // Set before the app opens, because it starts right at this article. A refusal is an answer,
    // so the message differs from the one for a dropped connection.
    await league().fault('/_vuzazad-app/articles/bye-week-survival', 'refused')
    const { page } = await openApp(profile, league().origin, openArticle('bye-week-survival'))
    await page.getByText('Something went wrong').waitFor()
    await league().mend()
    await page.getByRole('button', { name: 'Try again' }).click()
    await headline(page).waitFor()

    // No fault is set this time: the server itself has no such article.
    await pressLink(page, addressOfArticle('no-such-article'))
    await page.getByText('Something went wrong').waitFor()
    await profile.close()
  })

  test('a script in place of an article’s address doesn’t run', async () => {
    const profile = await newProfile('phone')
    // If the app used this as the frame's address and the script ran, it would leave its mark in a
    // title.
    const link = `/home/article?url=${encodeURIComponent('javascript:document.title="taken"')}`
    const { page } = await openApp(profile, league().origin, link)
    await page.getByText('Something went wrong').waitFor()
    // Checked after the message has appeared, when the app has already dealt with the address.
    assert.notEqual(await page.title(), 'taken')
    await profile.close()
  })
})
