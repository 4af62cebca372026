/*
 * Checks that a footer's data leads to the right button text, and that pressing the button calls
 * the right action with the right argument. All the actions are mocks, so no store or navigation
 * is needed.
 */
import type { LeagueCardFooter } from '@/domain/league/leagueCards'
import { cardFooter, type LeaguePresses } from './cardFooter'

const presses = {
  onActivateLeagueButtonPress: jest.fn(),
  onEnterDraftButtonPress: jest.fn(),
  onInviteFriendsButtonPress: jest.fn(),
  onLeagueButtonPress: jest.fn(),
  onLeagueReminderToActivateButtonPress: jest.fn(),
  onLeagueRulesButtonPress: jest.fn(),
  onMatchupButtonPress: jest.fn(),
}

// The mocks are shared, and a call left over from an earlier test would satisfy an expectation
// here.
beforeEach(() => jest.clearAllMocks())

const footerOf = (footer: LeagueCardFooter) => cardFooter({ footer, leagueId: '7' }, presses)

/**
 * The game's id comes from the footer and the league's id from the card, so this also checks that
 * the two are joined.
 */
const LAST_SEASON = { gameId: '102024', leagueId: '7' }

test.each<[LeagueCardFooter, string, keyof LeaguePresses, unknown]>([
  [{ kind: 'enterDraft' }, 'Enter Draft', 'onEnterDraftButtonPress', '7'],
  [{ kind: 'draftSettings' }, 'Draft Settings', 'onLeagueRulesButtonPress', '7'],
  [{ kind: 'inviteFriends' }, 'Invite Friends', 'onInviteFriendsButtonPress', '7'],
  [
    { kind: 'activate', gameId: '102024' },
    'Activate League',
    'onActivateLeagueButtonPress',
    LAST_SEASON,
  ],
  [
    { kind: 'remindToActivate', gameId: '102024' },
    'Remind Commissioner to Activate',
    'onLeagueReminderToActivateButtonPress',
    LAST_SEASON,
  ],
])('the footer %j has the button "%s", which calls %s', (footer, buttonText, press, argument) => {
  const shown = footerOf(footer)
  expect(shown).toMatchObject({ buttonText })
  // The handler is optional in the footer's type. If it were missing, nothing would be called and
  // the next line would fail.
  shown.onButtonPress?.()
  expect(presses[press]).toHaveBeenCalledWith(argument)
})

test('the footer "leagueAndMatchup" has a button for the league and one for the matchup', () => {
  const { onLeftButtonPress, onRightButtonPress } = footerOf({ kind: 'leagueAndMatchup' })
  // The left button is checked before the right one is pressed, so a swap of the two handlers
  // would be noticed.
  onLeftButtonPress?.()
  expect(presses.onLeagueButtonPress).toHaveBeenCalledWith('7')
  onRightButtonPress?.()
  expect(presses.onMatchupButtonPress).toHaveBeenCalledWith('7')
})
