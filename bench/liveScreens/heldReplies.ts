import type { Page } from 'playwright-core'

interface PlayerRecord {
  readonly stats?: { readonly week?: Readonly<Record<string, Readonly<Record<string, object>>>> }
}

/** Statistic 14 is rushing yards. */
const withYards = (record: PlayerRecord, yards: number) => {
  const seasons = Object.entries(record.stats?.week ?? {}).map(([season, weeks]) => [
    season,
    Object.fromEntries(Object.entries(weeks).map(([week, line]) => [week, { ...line, 14: yards }])),
  ])
  return { ...record, stats: { ...record.stats, week: Object.fromEntries(seasons) } }
}

/** Parameters that differ between polls. Requests that differ only in these get the same reply. */
const VARYING = ['publishTimestampStart', 'statUpdateId']

/**
 * Answers repeated requests with the server's first reply, so that nothing changes. The returned
 * `arrived` waits for the first replies, and `run` adds rushing yards to the player.
 */
export const holdReplies = async (page: Page, playerId: string) => {
  const held = new Map<string, Promise<string>>()
  let yards = 0
  await page.route(/\/(v2|v3|football|content)\//, async (route) => {
    const request = route.request()
    if (request.method() !== 'GET' || request.resourceType() !== 'fetch') return route.fallback()
    const url = new URL(request.url())
    for (const name of VARYING) url.searchParams.delete(name)
    const reply = held.get(url.href) ?? route.fetch({ url: url.href }).then((one) => one.text())
    held.set(url.href, reply)
    const body = JSON.parse(await reply, (key, value) =>
      key === playerId && value?.stats ? withYards(value, yards) : value,
    )
    return route.fulfill({ json: body })
  })
  return {
    arrived: () => Promise.all(held.values()),
    run: (further: number) => {
      yards += further
    },
  }
}
