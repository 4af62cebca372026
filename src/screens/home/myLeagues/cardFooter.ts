/*
 * Maps each kind of footer to the props that the league card draws: a pair of buttons, a single
 * button, a text or a trophy. The actions are passed in and only wrapped in callbacks here, so
 * nothing happens until a press. The texts are looked up at each call, which means that a caller
 * has to call again after a change of language.
 */
import type { LeagueCardFooterProps } from '@/components/leagueCard/LeagueCardFooter'
import type { LeagueCardData } from '@/domain/league/leagueCards'
import { i18nService } from '@/i18n/i18nService'

type OnLeague = (leagueId: string) => void
/**
 * Reactivating needs the earlier game as well, because the league's id alone doesn't say which
 * season is meant.
 */
type OnPreviousLeague = (league: { readonly gameId: string; readonly leagueId: string }) => void

/**
 * Names only the actions that footers need, so a test can pass plain mocks and a card its bound
 * actions.
 */
export interface LeaguePresses {
  readonly onActivateLeagueButtonPress: OnPreviousLeague
  readonly onEnterDraftButtonPress: OnLeague
  readonly onInviteFriendsButtonPress: OnLeague
  readonly onLeagueButtonPress: OnLeague
  readonly onLeagueReminderToActivateButtonPress: OnPreviousLeague
  readonly onLeagueRulesButtonPress: OnLeague
  readonly onMatchupButtonPress: OnLeague
}

/** Converts a card's footer data to its text or buttons. */
export const cardFooter = (
  { footer, leagueId }: Pick<LeagueCardData, 'footer' | 'leagueId'>,
  presses: LeaguePresses,
): LeagueCardFooterProps => {
  // Has no default on purpose of type checking: with strict null checks, a new kind without a case
  // fails to compile, since the function could then end without a result.
  switch (footer.kind) {
    case 'leagueAndMatchup':
      return {
        leftButtonText: i18nService.t('homeScreen.league'),
        onLeftButtonPress: () => presses.onLeagueButtonPress(leagueId),
        rightButtonText: i18nService.t('homeScreen.matchup'),
        onRightButtonPress: () => presses.onMatchupButtonPress(leagueId),
      }
    case 'enterDraft':
      // The only footer marked as urgent.
      return {
        buttonText: 'Enter Draft',
        onButtonPress: () => presses.onEnterDraftButtonPress(leagueId),
        urgent: true,
      }
    case 'draftSettings':
      return {
        buttonText: 'Draft Settings',
        onButtonPress: () => presses.onLeagueRulesButtonPress(leagueId),
      }
    case 'inviteFriends':
      return {
        buttonText: 'Invite Friends',
        onButtonPress: () => presses.onInviteFriendsButtonPress(leagueId),
      }
    case 'activate':
      return {
        buttonText: 'Activate League',
        // The game's id exists only on the kinds for last season's leagues, so it can be read only
        // inside such a case.
        onButtonPress: () =>
          presses.onActivateLeagueButtonPress({ gameId: footer.gameId, leagueId }),
      }
    case 'remindToActivate':
      return {
        buttonText: 'Remind Commissioner to Activate',
        onButtonPress: () =>
          presses.onLeagueReminderToActivateButtonPress({ gameId: footer.gameId, leagueId }),
      }
    // Has no button, so a card with a note can be pressed only as a whole.
    case 'note':
      return { detailText: footer.text }
    case 'trophy':
      return { trophyIcon: footer.icon, trophyText: footer.text }
  }
}
