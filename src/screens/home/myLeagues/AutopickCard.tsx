/*
 * Draws the card of a team in an automatic draft, and passes its switch on to the store together
 * with the draft's id.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { LeagueCard } from '@/components/leagueCard/LeagueCard'
import type { HomeCards } from './getLeagueCardData'
import { onAutopickCardToggle } from './leaguePresses'

/**
 * Without a state mapper the card doesn't subscribe to the store, and changes only through its
 * props.
 */
const connector = connect(null, { onAutopickCardToggle })

type Props = ConnectedProps<typeof connector> & { readonly card: HomeCards['autopicks'][number] }

/** A place in an automatic draft that still waits for its league. */
const BaseAutopickCard = ({ card, onAutopickCardToggle }: Props) => {
  // The readiness may be null, which the switch's value turns into undefined, while false stays
  // false.
  const { autopickId, isReadyToDraft, leagueName, teamName } = card
  return (
    <LeagueCard
      leagueName={leagueName}
      onToggleValueChange={(isReady) => onAutopickCardToggle({ autopickId, isReady })}
      teamName={teamName}
      toggleLabelText="Ready to Draft"
      toggleValue={isReadyToDraft ?? undefined}
    />
  )
}

export const AutopickCard = connector(BaseAutopickCard)
