/*
 * Draws the league card of one draft place with a toggle for being ready. A switch is sent with
 * the place's autopickId through editDraftStatus; the shown value is read from the card prop, as
 * no state is held here.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { editDraftStatus } from '@/api/vuzazad/actions/registration'
import { LeagueCard } from '@/components/leagueCard/LeagueCard'
import type { HomeCards } from './homeCards'

const connector = connect(null, { editDraftStatus })

type Props = ConnectedProps<typeof connector> & { readonly card: HomeCards['autopicks'][number] }

/** A place in an automatic draft that still waits for its league. */
const BaseAutopickCard = ({ card, editDraftStatus }: Props) => {
  // isReadyToDraft can be null, which is passed on as undefined, while false stays false.
  const { autopickId, isReadyToDraft, leagueName, teamName } = card
  return (
    <LeagueCard
      leagueName={leagueName}
      onToggleValueChange={(isReady) => editDraftStatus({ autopickId, isReady })}
      teamName={teamName}
      toggleLabelText="Ready to Draft"
      toggleValue={isReadyToDraft ?? undefined}
    />
  )
}

export const AutopickCard = connector(BaseAutopickCard)
