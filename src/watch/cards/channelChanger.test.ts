/*
 * Checks which cards the channel changer shows, in which order, and which of them plays by itself.
 * The cases start from the shared sample sources and replace parts of them, mostly the list of
 * live streams, then compare the resulting cards or just their ids. The autoplay cases hand the
 * same cards on to `getAutoplay`, so a change in how cards are built can break them too.
 */
import {
  gameDetailsOf,
  hoursFromNow,
  NOW,
  sampleSources,
  sampleStream,
} from '@/testing/video/sampleSources'
import type { CardSources } from './cardSources'
import { getAutoplay, getChannelChangerCards } from './channelChanger'

const { liveVideoState, qorState } = sampleSources
const { liveStreams = [] } = liveVideoState
const { currentWeekGames = [] } = qorState

/**
 * The merge is shallow: a changed `liveVideoState` or `qorState` replaces the whole sample one, so
 * a case must spread whatever it wants to keep.
 */
const cardsWith = (changes: Partial<CardSources> = {}) =>
  getChannelChangerCards({ ...sampleSources, ...changes })

const idsWith = (changes: Partial<CardSources> = {}) => cardsWith(changes).map(({ id }) => id)

/**
 * Streams keep their order from the sample, whatever the order of the titles, and a title that the
 * sample lacks is ignored.
 */
const only = (...titles: readonly string[]) => ({
  liveVideoState: { liveStreams: liveStreams.filter(({ title = '' }) => titles.includes(title)) },
})

// The other warm-up comes after the wrap-up because shows on alternate networks follow the main
// ones.
test('while games are in play, they come before the network, sorted by kickoff', () => {
  expect(idsWith()).toEqual([
    'studio-studio-playback',
    'brivio',
    'kickoff show-kickoff show-playback',
    'warm-up-warm-up-playback',
    'game-first',
    'game-second',
    'game-late',
    'qorNetwork',
    'wrap-up-wrap-up-playback',
    'other warm-up-other warm-up-playback',
  ])
})

test('a game’s card has its main stream, and the alternate ones in the configured order', () => {
  const card = cardsWith(only('first', 'first in numbers', 'first in pictures'))[0]
  expect(card).toMatchObject({
    altStreams: [{ title: 'first in pictures' }, { title: 'first in numbers' }],
    awayTeam: { nickName: 'The gulls', record: '7-2', teamAbbr: 'GULLS' },
    gameDateAndTime: hoursFromNow(-2),
    homeTeam: { record: '7-2-1' },
    pregame: false,
    startTime: NOW - 2 * 3_600_000,
    video: { mcpID: 'first-playback', title: 'first' },
  })
})

/**
 * Keyed by game id. `FINAL_OVERTIME` has to count as over just like `FINAL`.
 */
const isOver = gameDetailsOf({ first: 'FINAL', late: 'FINAL', second: 'FINAL_OVERTIME' })
/**
 * With all listed games over and none selected, `getGameCards` turns to the live streams for
 * games.
 */
const allOver = {
  qorState: {
    ...qorState,
    currentWeekGames: currentWeekGames.slice(0, 3),
    gameDetails: isOver,
  },
}
/**
 * A game is built from a stream only if it airs as `LIVE` and both teams are in the team records.
 */
const ofGulls = { awayTeamId: 'gulls', broadcastAiringType: 'LIVE', homeTeamId: 'squids' }
const extraGame = sampleStream('extra', -1, 2, { ...ofGulls, gameId: 'extra' })
const draftNight = sampleStream('draft', -1, 2, { contentType: 'SPECIALEVENT' })

// In the third case, a game is built from the stream of `first`, but its `FINAL` details remove it
// again, while the stream of `yesterday` has already ended and yields no game.
test.each<[string, Partial<CardSources>, readonly string[]]>([
  ['the network before later games', only('late game', 'QOR Network'), ['qorNetwork', 'game-late']],
  ['no games that are over', { ...only('first', 'second'), ...allOver }, []],
  [
    'no games that are over, even if their streams are marked as live',
    {
      ...allOver,
      liveVideoState: {
        liveStreams: [
          sampleStream('first', -2, 1, { ...ofGulls, gameId: 'first' }),
          sampleStream('yesterday', -20, -17, { ...ofGulls, gameId: 'yesterday' }),
        ],
      },
    },
    [],
  ],
  [
    'the selected game, even after its end',
    { ...only('first', 'second'), ...allOver, selectedCardId: 'game-first' },
    ['game-first'],
  ],
  [
    'a live game that is missing from the week’s list, if all listed ones are over',
    { ...allOver, liveVideoState: { liveStreams: [extraGame] } },
    ['game-extra'],
  ],
  [
    'the selected show, even after its end',
    { ...only('old wrap-up'), selectedCardId: 'old wrap-up-old wrap-up-playback' },
    ['old wrap-up-old wrap-up-playback'],
  ],
  [
    'a special event such as the draft, but no unlisted game before the listed ones are over',
    { liveVideoState: { liveStreams: [extraGame, draftNight] } },
    ['draft-draft-playback'],
  ],
  [
    'no shows without the features',
    { isKeyEnabled: () => false, ...only('warm-up', 'whip-around') },
    [],
  ],
])('the cards include %s', (_name, changes, ids) => expect(idsWith(changes)).toEqual(ids))

// With only the late game there is neither a started game nor a show to fall back on, hence
// `undefined`.
test.each<[string, Partial<CardSources>, string | undefined]>([
  ['the game that started first', {}, 'game-first'],
  [
    'the next game, if the first has only alternate streams,',
    only('first in numbers', 'second'),
    'game-second',
  ],
  ['a show of this app', only('studio', 'whip-around', 'late game'), 'studio-studio-playback'],
  ['the Brivio channel', only('warm-up', 'whip-around'), 'brivio'],
  ['the network', only('late game', 'QOR Network'), 'qorNetwork'],
  ['before the first kickoff, nothing', only('late game'), undefined],
])('%s plays by itself', (_name, changes, id) =>
  expect(getAutoplay(cardsWith(changes), NOW)).toBe(id),
)
