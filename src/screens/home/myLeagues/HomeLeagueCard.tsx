/*
 * Draws one league's card from prepared data. The footer's data becomes texts and buttons, and the
 * store's press actions supply what they do.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { LeagueCard } from '@/components/leagueCard/LeagueCard'
import type { LeagueCardData } from '@/domain/league/leagueCards'
import { useLanguage } from '@/i18n/useLanguage'
import { cardFooter } from './cardFooter'
import * as leaguePresses from './leaguePresses'

const connector = connect(null, leaguePresses)

type Props = ConnectedProps<typeof connector> & { readonly card: LeagueCardData }

const BaseHomeLeagueCard = ({ card, ...presses }: Props) => {
  // The footer's texts are read during rendering, and a connected component skips rendering while
  // its props are equal.
  useLanguage()
  const { isLastSeason, isSeasonOver, leagueId, leagueName, opens, rank, tag, teamName } = card
  // Any target other than the league uses the card's general press; without a target the card gets
  // no press handler.
  const open = opens === 'league' ? presses.onLeagueButtonPress : presses.onLeagueCardPress
  // The footer's props come first, so the named ones below would win if both had the same name.
  return (
    <LeagueCard
      {...cardFooter(card, presses)}
      disabled={isLastSeason}
      leagueName={leagueName}
      logoImageUrl={card.logoImageUrl}
      onPress={opens ? () => open(leagueId) : undefined}
      tag={tag ?? undefined}
      teamImageUrl={card.teamImageUrl}
      teamName={teamName}
      {...(isSeasonOver ? { place: rank } : { rank })}
    />
  )
}

export const HomeLeagueCard = connector(BaseHomeLeagueCard)
