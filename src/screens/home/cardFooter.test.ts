/*
 * Checks that footers with buttons show the right text and pass the right ids to the right press.
 * Mocks stand in for the presses, and footerOf builds each footer for league "7".
 */
import type { LeagueCardFooter } from '@/domain/league/leagueCards'
import { cardFooter } from './cardFooter'

const presses = {
  bringLeagueBack: jest.fn(),
  enterDraft: jest.fn(),
  openLeague: jest.fn(),
  openMatchup: jest.fn(),
  openReminder: jest.fn(),
}

// The mocks are shared by all cases. Without clearing, a call from an earlier case could satisfy a
// later expectation.
beforeEach(() => jest.clearAllMocks())

const footerOf = (footer: LeagueCardFooter) => cardFooter({ footer, leagueId: '7' }, presses)

// The last column is the argument the press must receive: a league id, a game id, or both in one
// object.
test.each<[LeagueCardFooter, string, keyof typeof presses, unknown]>([
  [{ kind: 'enterDraft' }, 'Enter Draft', 'enterDraft', '7'],
  [{ kind: 'setDraftDate' }, 'Set Draft Date and Time', 'openLeague', '7'],
  [{ kind: 'inviteFriends' }, 'Invite Friends', 'openLeague', '7'],
  [
    { kind: 'activate', gameId: '102024' },
    'Activate League',
    'bringLeagueBack',
    { gameId: '102024', leagueId: '7' },
  ],
  [
    { kind: 'remindToActivate', gameId: '102024' },
    'Remind Commissioner to Activate',
    'openReminder',
    '102024',
  ],
])('%j: "%s" does %s', (footer, buttonText, press, argument) => {
  const shown = footerOf(footer)
  expect(shown).toMatchObject({ buttonText })
  // If the handler is missing, nothing is called here and the next expectation fails.
  shown.onButtonPress?.()
  expect(presses[press]).toHaveBeenCalledWith(argument)
})

test('in the season a card leads to the league and to the matchup', () => {
  const { onLeftButtonPress, onRightButtonPress } = footerOf({ kind: 'leagueAndMatchup' })
  onLeftButtonPress?.()
  expect(presses.openLeague).toHaveBeenCalledWith('7')
  onRightButtonPress?.()
  expect(presses.openMatchup).toHaveBeenCalledWith('7')
})
