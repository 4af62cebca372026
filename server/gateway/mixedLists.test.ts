/** @jest-environment node */
import { MAIN_USER } from '../leagues/owners'
import { openTestServer } from '../testing/testServer'

/**
 * Which of the optional members is present depends on the type: articles have `webLink`, promos
 * `ctaLink` and videos `mcpPlaybackId`.
 */
interface Item {
  readonly id: string
  readonly type: string
  readonly publishDate: string
  readonly thumbnail: { readonly thumbnailUrl: string }
  readonly mcpPlaybackId?: string
  readonly webLink?: string
  readonly ctaLink?: string
}

/**
 * Each test gets a server of its own, with the main user signed in.
 */
const open = async () => {
  const { ask, server, signIn } = await openTestServer()
  const token = await signIn(MAIN_USER.email)
  const readPage = async (slug: string, offset: number) => {
    const query = `limit=100&offset=${offset}`
    return (await ask('GET', `/content/v1/mixed/${slug}?${query}`, { token })).data
  }
  return { readPage, server }
}

test('home’s list has two pages, newest first, and its links and pictures work', async () => {
  const { readPage, server } = await open()
  const pages = [await readPage('vuzazad-app-home', 0), await readPage('vuzazad-app-home', 100)]
  // A token means that more items follow, so just the first page may have one.
  expect(pages.map(({ pagination }) => Boolean(pagination.token))).toEqual([true, false])
  const items: Item[] = pages.flatMap((page) => page.items)
  expect(items.length).toBeGreaterThan(120)
  expect(new Set(items.map(({ id }) => id)).size).toBe(items.length)
  const dates = items.map(({ publishDate }) => publishDate)
  // Dates in ISO format sort as text in the order of time, so no parsing is needed.
  expect(dates).toEqual(dates.toSorted().toReversed())

  // A video has no link, so its address is made from its playback id. The default lets a type that
  // is missing from the list reach the status check instead of throwing here.
  const addressOf = ({ ctaLink, mcpPlaybackId, webLink }: Partial<Item> = {}) =>
    webLink ?? ctaLink ?? `http://league/videos/files/${mcpPlaybackId}.webm`
  const article = items.find(({ type }) => type === 'article')
  const addresses = [
    article?.thumbnail.thumbnailUrl ?? '',
    ...['article', 'video', 'promo'].map((type) =>
      addressOf(items.find((one) => one.type === type)),
    ),
  ]
  const replies = await Promise.all(addresses.map((one) => server.inject(new URL(one).pathname)))
  expect(replies.map(({ statusCode }) => statusCode)).toEqual([200, 200, 200, 200])
})

test('an article’s page names the film that the app plays in it', async () => {
  const { readPage, server } = await open()
  const { items } = await readPage('vuzazad-app-home', 0)
  const pages = await Promise.all(
    items
      .filter(({ type }: Item) => type === 'article')
      .map(({ webLink = '' }: Item) => server.inject(new URL(webLink).pathname)),
  )
  const withFilm = pages.filter(({ body }) => body.includes('class="qor-o-media-player"'))
  // Not every article has a film; this minimum keeps the loop below from checking nothing.
  expect(withFilm.length).toBeGreaterThan(10)
  for (const { body } of withFilm) {
    const id = /data-id="([^"]+)"/.exec(body)?.[1]
    // The player's settings are JSON in an element whose id ends with the film's id. The page must
    // name the same film in both places.
    const config = new RegExp(`id="video-config-${id}">([^<]+)<`).exec(body)?.[1] ?? ''
    expect(JSON.parse(config).playlist[0].mcpID).toBe(id)
  }
})
