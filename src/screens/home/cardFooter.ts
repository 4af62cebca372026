/*
 * Translates the kind of a league's footer into the props of the card's footer. The presses come
 * from the caller, so this code neither navigates nor touches the store; it only binds the league
 * or game id to the matching press. The handlers run later, when a button is pressed.
 */
import type { LeagueCardFooterProps } from '@/components/leagueCard/LeagueCardFooter'
import type { LeagueCardData } from '@/domain/league/leagueCards'
import { i18nService } from '@/i18n/i18nService'

export interface LeaguePresses {
  readonly bringLeagueBack: (league: { gameId: string; leagueId: string }) => void
  readonly enterDraft: (leagueId: string) => void
  readonly openLeague: (leagueId: string) => void
  readonly openMatchup: (leagueId: string) => void
  readonly openReminder: (gameId: string) => void
}

/** What a league's card offers or tells, in the words and buttons of the card. */
export const cardFooter = (
  { footer, leagueId }: Pick<LeagueCardData, 'footer' | 'leagueId'>,
  presses: LeaguePresses,
): LeagueCardFooterProps => {
  // Shared by three kinds: setting a draft date and inviting friends both start from the league
  // itself.
  const openLeague = () => presses.openLeague(leagueId)
  // There is no default branch, so under strict settings the compiler reports a kind that is added
  // but not handled.
  switch (footer.kind) {
    case 'leagueAndMatchup':
      return {
        leftButtonText: i18nService.t('homeScreen.league'),
        onLeftButtonPress: openLeague,
        rightButtonText: i18nService.t('homeScreen.matchup'),
        onRightButtonPress: () => presses.openMatchup(leagueId),
      }
    // The only footer marked urgent.
    case 'enterDraft':
      return {
        buttonText: 'Enter Draft',
        onButtonPress: () => presses.enterDraft(leagueId),
        urgent: true,
      }
    case 'setDraftDate':
      return { buttonText: 'Set Draft Date and Time', onButtonPress: openLeague }
    case 'inviteFriends':
      return { buttonText: 'Invite Friends', onButtonPress: openLeague }
    case 'activate':
      return {
        buttonText: 'Activate League',
        onButtonPress: () => presses.bringLeagueBack({ gameId: footer.gameId, leagueId }),
      }
    // The reminder needs just the game id, while activating above needs the league id as well.
    case 'remindToActivate':
      return {
        buttonText: 'Remind Commissioner to Activate',
        onButtonPress: () => presses.openReminder(footer.gameId),
      }
    // This kind and the trophy only tell something: they carry no button and no handler.
    case 'note':
      return { detailText: footer.text }
    case 'trophy':
      return { trophyIcon: footer.icon, trophyText: footer.text }
  }
}
