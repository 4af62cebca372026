/*
 * Checks which drafts `getSectionData` offers to user 1 in the standard format, and under which
 * title. Each case expects a list of sections, written as the title followed by the league IDs.
 */
import type { MockDraftLeague } from '@/domain/draft/types'
import { getSectionData } from './mockLeagues'

/**
 * Has ten places, and one team that is user 2's by default. `teams` needn't agree with `numTeams`,
 * because open places are counted from `maxTeams` and `numTeams`.
 */
const league = (
  mockLeagueId: string,
  numTeams: number,
  { draftFormat = 'standard', managerUserId = '2' } = {},
): MockDraftLeague => ({
  draftDateTime: '',
  draftFormat,
  maxTeams: 10,
  mockLeagueId,
  numTeams,
  rosterSettingsType: 'default',
  scoringSettingsType: 'default',
  teams: [{ isOpen: false, managerUserId, name: 'Atlas', teamId: '1' }],
})

const OWN = 'Your mock drafts'
const AVAILABLE = 'Available mock drafts'

test.each([
  ['a draft with two open places is offered', [league('a', 8)], [[AVAILABLE, 'a']]],
  ['a draft with one open place isn’t offered', [league('a', 9)], [[AVAILABLE]]],
  [
    'a draft of another format isn’t offered',
    [league('a', 3, { draftFormat: 'auction' })],
    [[AVAILABLE]],
  ],
  [
    'the user’s own draft is listed even if it is full',
    [league('a', 3), league('b', 10, { managerUserId: '1' })],
    [
      [OWN, 'b'],
      [AVAILABLE, 'a'],
    ],
  ],
])('%s', (_name, leagues, expected) => {
  // A section without leagues becomes its title alone.
  const sections = getSectionData(leagues, 'standard', '1').map((section) => [
    section.title,
    ...section.leagues.map(({ mockLeagueId }) => mockLeagueId),
  ])
  expect(sections).toEqual(expected)
})
