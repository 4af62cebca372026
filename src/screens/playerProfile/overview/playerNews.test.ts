/*
 * Sends one entry of each kind, plus a repeated and an undated report, through `getPlayerNews` and
 * compares the ids of the result, which shows the order and the id fallbacks together.
 */
import type { SocialPost } from '@/domain/player/types'
import { getPlayerNews } from './playerNews'

const NOON = '2026-10-11T12:00:00.000Z'
const LATER = '2026-10-11T13:00:00.000Z'

const post: SocialPost = {
  authorAvatarImageUrl: '',
  authorHandle: 'owls',
  authorName: 'Owls',
  content: 'Touchdown!',
  imageAspectRatio: 1,
  imageContentType: 'photo',
  imageUrl: '',
  noteId: 'post',
  publishedTimestamp: NOON,
  source: 'twitter',
  url: '',
}

test('news is sorted by date, then by kind, undated news last; all ids are unique', () => {
  const report = { noteId: 'report', publishedTimestamp: NOON }
  // The repeated report lands at index 2 after sorting, behind the later note and its twin, so its
  // id becomes "report-2". The note and the research have no `noteId` and fall back to their
  // texts.
  const stream = getPlayerNews(
    [{ noteId: 'undated', publishedTimestamp: 'soon' }, report, report],
    [post],
    [{ sentenceOffense: 'He runs.', publishedTimestamp: LATER }],
    [{ title: 'research', updatedAt: NOON }],
  )
  expect(stream.map(({ id }) => id)).toEqual([
    'He runs.',
    'report',
    'report-2',
    'post',
    'research',
    'undated',
  ])
})
