import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TextInput } from '@/components/textInput/TextInput'
import { defaultAvatarImageUrl } from '@/config/constants/defaultPictures'
import { getTeamImageUrl, getTeamManagerNames } from '@/domain/league/names'
import { getTeam } from '@/domain/league/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { createTradeTeams, type TradeSlices, tradeSlicesOf } from '../tradeTeams'
import type { Proposal } from './proposalOf'
import { SummarySection } from './SummarySection'
import { sendProposal } from './sendProposal'

const shapeView = (id: SelectedId, proposal: Proposal, slices: TradeSlices) => {
  const teams = createTradeTeams(id, slices)
  const { league, playersOf } = teams
  const { users } = slices.leagueState
  const shapeTeamInfo = (teamId: string) => ({
    avatarImageUrl: getTeamImageUrl({ league, teamId }) || defaultAvatarImageUrl,
    managerName: getTeamManagerNames({ team: getTeam({ league, teamId }), users }).managerNames,
    teamName: teams.nameOf(teamId),
  })
  const picksIn = (teamId: string, ids: readonly string[]) =>
    teams.picksOf(teamId).filter((pick) => ids.includes(pick.id))
  const { tradeeTeamId, traderDropPlayerIds } = proposal
  const own = shapeTeamInfo(id.teamId)
  return {
    hidePlayerRank: teams.hidePlayerRank,
    id,
    sections: [
      {
        ...shapeTeamInfo(tradeeTeamId),
        draftPicks: picksIn(id.teamId, proposal.traderDraftPickIds),
        managerAction: 'receives' as const,
        players: playersOf(proposal.traderPlayerIds),
      },
      {
        ...own,
        draftPicks: picksIn(tradeeTeamId, proposal.tradeeDraftPickIds),
        managerAction: 'receives' as const,
        players: playersOf(proposal.tradeePlayerIds),
      },
      ...(traderDropPlayerIds.length
        ? [{ ...own, managerAction: 'dropping' as const, players: playersOf(traderDropPlayerIds) }]
        : []),
    ],
  }
}

const connector = connect(
  () => {
    const getView = keptView(shapeView)
    return (state: RootState, own: Proposal) => ({
      view: getView(getSelectedId(state), own, tradeSlicesOf(state)),
    })
  },
  { sendProposal },
)

type Props = Proposal & ConnectedProps<typeof connector> & FocusProps

/** The last step: the whole trade, and a word about it. */
export const BaseProposeTradeConfirmScreen = ({ isFocused, view, ...props }: Props) => {
  const { hidePlayerRank, id, sections } = view
  useOpenedLeague(isFocused, id.leagueId)
  const [comment, setComment] = useState('')
  const [isSending, setSending] = useState(false)
  const send = async () => {
    setSending(true)
    if (!(await props.sendProposal(id, props, comment))) setSending(false)
  }
  return (
    <ScreenContainer
      avoidKeyboard
      footer={
        <Button
          accessibilityHint="Confirm the proposed trade"
          accessibilityLabel="Propose trade"
          disabled={isSending}
          onPress={send}
          primary
        >
          Propose Trade
        </Button>
      }
      narrow
      safeBottom
      scroll
    >
      <Card>
        <CardItem padding={16}>
          {sections.map((section) => (
            <SummarySection
              {...section}
              hidePlayerRank={hidePlayerRank}
              key={`${section.teamName} ${section.managerAction}`}
            />
          ))}
          <TextInput
            accessibilityLabel="Comment text field"
            label="Comment"
            onChangeText={setComment}
            value={comment}
          />
        </CardItem>
      </Card>
    </ScreenContainer>
  )
}

export const ProposeTradeConfirmScreen = connector(
  withNavigationFocus(BaseProposeTradeConfirmScreen),
)
