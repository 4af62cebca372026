/** @jest-environment node */

import * as texts from '@/forOtherApps/watch/gameVideoTexts'
import { HOUR } from '@/util/durations'
import { openTestServer } from '../testing/testServer'

/**
 * The part of a stream's record that these tests read. Streams without a game have neither
 * `gameId` nor `awayTeamId`.
 */
interface Listed {
  readonly awayTeamId?: string
  readonly contentType: string
  readonly endTime: string
  readonly gameId?: string
  readonly hostNetwork: string
  readonly mcpObjectId: string
  readonly mcpPlaybackId: string
  readonly preferredImage: string
  readonly startTime: string
  readonly title: string
}

/** The league's other apps show these pictures of the channels. */
const CHANNEL_PICTURES = Object.entries(texts).flatMap(([name, text]) =>
  name.endsWith('_URL') ? [String(text)] : [],
)

/**
 * One server serves all the tests in this file, so they share its clock. The last test moves that
 * clock forward, and a test placed after it would start at a later time.
 */
const opening = openTestServer().then(async (league) => {
  const newToken = async (): Promise<string> => (await league.askForToken({})).data.accessToken
  // Counts from the clock's present time, not from the time when the server was opened.
  const at = (hours: number) => new Date(league.clock.now + hours * HOUR).toISOString()
  // Asks for a new token each time, so no request depends on one from before a change of the
  // clock.
  const list = async (query: Readonly<Record<string, string>>, path = 'livestreams') => {
    const url = `/live/v1/${path}?${new URLSearchParams(query)}`
    const items: readonly Listed[] = (await league.ask('GET', url, { token: await newToken() }))
      .data.items
    return items
  }
  const play = async (id: string) =>
    (await league.ask('POST', `/play/v1/asset/${id}`, { token: await newToken() })).status
  return { ...league, at, list, newToken, play }
})

/**
 * The start belongs to the airing and the end doesn't, so where one airing follows another
 * directly, just one of them is on air.
 */
const isOnAir = (now: number) => (one: Listed) =>
  Date.parse(one.startTime) <= now && Date.parse(one.endTime) > now

test('everything on air on a Sunday evening plays, except streams for customers of a TV provider', async () => {
  const { at, clock, list, play } = await opening
  const window = { endTime: at(7), startTime: at(-5) }
  // The channel's window is written in lower case, as the app does for that path, so both
  // spellings are tested.
  const kinds = {
    games: await list({ ...window, contentType: 'GAME' }),
    postgame: await list({ ...window, contentType: 'POSTGAMESHOW' }),
    pregame: await list({ ...window, contentType: 'PREGAMESHOW' }),
    whipAround: await list({ ...window, networks: 'QORBX', showName: 'QOR Brivio' }),
    network: await list({ ...window, networks: 'QORN' }),
    channel: await list({ endtime: at(7), starttime: at(-5) }, 'qorchannel'),
  }
  const answers: Record<string, number[]> = {}
  for (const [kind, listed] of Object.entries(kinds)) {
    // The window spans twelve hours, so it also holds airings that are over or still to come.
    const onAir = listed.filter(isOnAir(clock.now))
    answers[kind] = await Promise.all(onAir.map(({ mcpPlaybackId }) => play(mcpPlaybackId)))
    // The play service must give the same answer for a stream's object id as for its playback id.
    expect(await Promise.all(onAir.map((one) => play(one.mcpObjectId)))).toEqual(answers[kind])
  }
  // Each number is the play service's status for one stream, in the order of the list; 403 marks
  // the streams for customers of a TV provider.
  expect(answers).toEqual({
    channel: [200],
    games: [200, 200, 403, 200, 200, 200],
    network: [403],
    postgame: [200, 200],
    pregame: [200],
    whipAround: [200],
  })
})

test('streams have unique ids and the football data’s game and club ids, and a game’s main stream comes first', async () => {
  const { ask, at, list, newToken, season } = await opening
  // Both ends stay within the nine days that the routes allow, so the window isn't shortened.
  const listed = await list({ endTime: at(8 * 24), startTime: at(-6 * 24) })
  expect(new Set(listed.map((one) => one.mcpObjectId)).size).toBe(listed.length)

  const week = `/football/v2/games/season/${season.year}/seasonType/REG/week/${season.currentWeek()}`
  const { games } = (await ask('GET', week, { token: await newToken() })).data
  for (const { awayTeam, id } of games) {
    const streams = listed.filter(({ gameId }) => gameId === id)
    // Both services must use the same ids, because the app matches a stream to its game and clubs
    // by them.
    expect(streams.map(({ awayTeamId }) => awayTeamId)).toContain(awayTeam.id)
  }
  // The third game of the week has two more streams after its main one, which `slice(1)` skips.
  const hosts = listed.filter(({ gameId }) => gameId === games.at(2)?.id)
  expect(hosts.slice(1).map(({ hostNetwork }) => hostNetwork)).toEqual(['VEDOVA1', 'VEDOVA2'])
})

test('streams and channels have pictures, and networks have badges', async () => {
  const { at, list, server } = await opening
  const listed = await list({ endTime: at(7), startTime: at(-5) })
  // Badge files are named in lower case without spaces: "Beacon 9" needs
  // `badge_access_beacon9.png`.
  const badges = listed.map(({ hostNetwork }) => {
    const name = hostNetwork.toLowerCase().replace(/\s/g, '')
    return `/league-site/mobile-app/image/badge_access_${name}.png`
  })
  // Only the path is kept, because the test server must have the file itself, whatever host the
  // address names.
  const pictures = [...listed.map(({ preferredImage }) => preferredImage), ...CHANNEL_PICTURES].map(
    (address) => new URL(address).pathname,
  )
  for (const address of new Set([...badges, ...pictures])) {
    // The address is part of the comparison so that a failure shows which picture is missing.
    expect([address, (await server.inject(address)).statusCode]).toEqual([address, 200])
  }
})

test('the schedule of the league’s own TV network has no gaps', async () => {
  const { at, list } = await opening
  const shows = await list({ endTime: at(24), networks: 'QORN', startTime: at(-8) })
  // Without this minimum, the comparison below would also pass for an empty list.
  expect(shows.length).toBeGreaterThan(60)
  const ends = shows.map(({ endTime }) => endTime)
  // Each show must start at the very moment when the one before it ends, which also proves that
  // the list is in order of time.
  expect(shows.slice(1).map(({ startTime }) => startTime)).toEqual(ends.slice(0, -1))
})

test('a pregame show’s stream marks its end at kickoff, and the game’s stream plays', async () => {
  const { clock, list, play, server } = await opening
  const [show] = (await list({ contentType: 'PREGAMESHOW' })).filter(isOnAir(clock.now))
  // One second after the show's end, so it is no longer on air and the game that follows it is.
  clock.now = Date.parse(String(show?.endTime)) + 1000
  const { body } = await server.inject(`/videos/streams/${show?.mcpPlaybackId}/wide.m3u8`)
  // The last date range in the playlist must be the one that marks the end of the show.
  expect(body.match(/DATERANGE:ID="[^"]+/g)?.at(-1)).toMatch(/-end$/)
  const games = (await list({ contentType: 'GAME' })).filter(isOnAir(clock.now))
  const next = games.find(({ hostNetwork }) => hostNetwork === 'Beacon 9')
  expect(await play(String(next?.mcpPlaybackId))).toBe(200)
})
