/*
 * Tests how a card and its stream are picked from a link's id, and what follows when a game or
 * show ends. The shared cards differ in network, start time and kind of stream, so a table row can
 * turn on a single rule. Rows name cards by id: `game-1` is a card's id, while `1` is its game's
 * id.
 */
import type { LiveStream } from '@/domain/liveVideo/types'
import type { ChannelChangerCard, GameToWatch } from '../channelChangerCard'
import { choiceOf, chooseNext, findAsked, findChosen } from './channelChoice'

/**
 * Cards start at 0 unless a test says otherwise, so they have begun by now; `ahead` starts at 1001
 * and hasn't.
 */
const NOW = 1000

/**
 * The playback id differs from the object id, so a lookup by the wrong one fails. Each stream is
 * its own network by default.
 */
const stream = (name: string, hostNetwork = name): LiveStream => ({
  hostNetwork,
  mcpObjectId: name,
  mcpPlaybackId: `play-${name}`,
})

const side = { id: '', possession: false, record: '0-0', score: 0, teamAbbr: '' }

const game = (gameId: string, streams: Partial<GameToWatch>): GameToWatch => ({
  altStreams: [],
  awayTeam: side,
  cardType: 'game',
  gameClock: '',
  gameDateAndTime: '',
  gameId,
  gameType: '',
  halftime: false,
  homeTeam: side,
  id: `game-${gameId}`,
  ingame: true,
  period: 1,
  postgame: false,
  pregame: false,
  qorGameCenterUrl: undefined,
  startTime: 0,
  ...streams,
})

const show = (
  id: string,
  cardType: 'brivio' | 'digitalShow' | 'postgameshow',
  network = id,
): ChannelChangerCard => ({
  cardType,
  id,
  image: 0,
  startTime: 0,
  video: stream(id, network),
})

const early = game('1', { altStreams: [stream('stats')], video: stream('early', 'Beacon') })
const other = game('2', { video: stream('other') })
const sameNetwork = game('3', { video: stream('late', 'Beacon') })
const ahead = game('4', { startTime: NOW + 1, video: stream('night', 'Beacon') })
const onlyAlternate = game('5', { altStreams: [stream('vision')] })
const brivio = show('brivio', 'brivio')
const cards = [brivio, early, other, sameNetwork, ahead, onlyAlternate]

test.each([
  ['the card with that id', 'brivio', 'brivio', 'brivio'],
  ['the main stream of the game with that id', '1', 'game-1', 'early'],
  ['the stream with that playback id', 'play-stats', 'game-1', 'stats'],
  ['an alternate stream, if the game has no other', '5', 'game-5', 'vision'],
  ['nothing, if the id is unknown', 'play-nothing', undefined, undefined],
])('a link with an id opens %s', (_name, asked, cardId, streamId) => {
  // An unknown id finds no choice; the empty object then has no `cardId`, which matches no card,
  // so card and stream are both undefined.
  const { card, stream: playing } = findChosen(cards, findAsked(cards, asked) ?? {})
  expect([card?.id, playing?.mcpObjectId]).toEqual([cardId, streamId])
})

test.each([
  ['the next game of the same network', cards, 'game-1', 'game-3'],
  ['another live game, if the network has none', [brivio, early, ahead, other], 'game-1', 'game-2'],
  [
    'a show, if no other game has a live main stream',
    [early, ahead, onlyAlternate, brivio],
    'game-1',
    'brivio',
  ],
  ['nothing, if nothing else is live', [early, ahead], 'game-1', undefined],
  ['the Brivio channel, if the game was watched there', cards, 'brivio', 'brivio'],
])('a game that ends is followed by %s', (_name, offered, watched, next) => {
  const choice = choiceOf(offered.find(({ id }) => id === watched))
  // In the first row, `game-2` and `game-3` remain as live games with a main stream. `game-2` is
  // listed first, but `game-3` shares the network `Beacon` and wins.
  expect(chooseNext(offered, choice, NOW).cardId).toBe(next)
})

const morning = show('morning', 'digitalShow', 'Channel')
const noon = show('noon', 'digitalShow', 'Channel')
const wrapUp = show('wrap-up', 'postgameshow', 'Parade')

test.each([
  ['the next show of the same network', morning, [early, noon], 'noon'],
  [
    'the default choice, if the network has no other show',
    morning,
    [brivio, wrapUp, early],
    'game-1',
  ],
  ['another card, even while its own is still listed', wrapUp, [wrapUp, brivio], 'brivio'],
  ['nothing, if nothing else is live', morning, [], undefined],
])('a show that ends is followed by %s', (_name, watched, offered, next) => {
  // `morning` is missing from the offered cards, so the network kept in the choice has to find
  // `noon`, although `early` is listed before it.
  expect(chooseNext(offered, choiceOf(watched), NOW).cardId).toBe(next)
})
