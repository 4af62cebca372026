/*
 * Checks the order of weeks and videos, the choice of the player's own videos and the opponent
 * given with each week.
 */
import { getFilmRoomVideos } from './filmRoom'

test('a player’s videos come by week with the opponent, newest first and undated ones last', () => {
  const video = (id: string, publishDate?: string, personIds = ['other', 'person']) => ({
    id,
    personIds,
    publishDate,
  })
  // Weeks 0 and 18 lie outside the weeks that are listed, and 'soon' can't be read as a date.
  const videos = {
    0: { a: video('preseason') },
    2: {
      a: video('undated', 'soon'),
      b: video('old', '2024-09-15'),
      c: video('new', '2024-09-16'),
    },
    3: { a: video('of another', '2024-09-22', ['other']) },
    7: { a: video('latest', '2024-10-20') },
    18: { a: video('too late') },
  }
  // Only week 7 has a game here, so week 2 is expected to keep its videos but have an empty
  // opponent.
  const player = {
    qorGlobalEntityId: 'person',
    qorGames: { 2024: { 7: { opponentAbbr: '@MRB', qorGameId: '1' } } },
  }
  const weeks = getFilmRoomVideos({ player, playerVideosState: { videos }, season: '2024' })
  expect(weeks.map(({ week, list }) => [week, ...list.map(({ id }) => id)])).toEqual([
    [7, 'latest'],
    [2, 'new', 'old', 'undated'],
  ])
  expect(weeks.map(({ matchup }) => [matchup.opponentAbbr, matchup.awayGame])).toEqual([
    ['MRB', true],
    ['', false],
  ])
})
