/*
 * Sums up a trade proposal and sends it. The route's params hold the chosen ids, and shapeView
 * looks them up in the store to build one section per team, plus one for dropped players. If the
 * store lacks a roster or picks that the summary needs, the screen loads them first and shows a
 * spinner or a retry button meanwhile. The button at the bottom hands the params and the comment
 * to confirmProposal.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { flowColumn } from '@/components/screenContainer/ScreenColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrl } from '@/config/constants/defaultPictures'
import { getTeamImageUrl, getTeamManagerNames } from '@/domain/league/names'
import { getTeam } from '@/domain/league/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { useLoadOnce } from '@/loading/useLoad'
import { NAVIGATORS } from '@/navigation/screens'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { countsFrom } from '../RosterBanner'
import { confirmProposal } from '../sendProposal'
import { hasRoster, loadTradingTeams } from '../tradeLoads'
import { createTradeTeams, type TradeSlices, tradeSlicesOf } from '../tradeTeams'
import { useComment } from '../useComment'
import { useLastStep } from '../useLastStep'
import { SummarySection } from './SummarySection'

/**
 * Works from its three arguments alone. The id is that of the user's own team, the trader, while
 * the tradee in the params is the other one.
 */
const shapeView = (id: SelectedId, proposal: ParamsOf<'propose-trade'>, slices: TradeSlices) => {
  const teams = createTradeTeams(id, slices)
  const { league, playersOf } = teams
  const { users } = slices.leagueState
  // A missing or empty image address falls back to the default picture.
  const shapeTeamInfo = (teamId: string) => ({
    avatarImageUrl: getTeamImageUrl({ league, teamId }) || defaultAvatarImageUrl,
    managerName: getTeamManagerNames({ team: getTeam({ league, teamId }), users }).managerNames,
    teamId,
    teamName: teams.nameOf(teamId),
  })
  // Keeps the order of the team's picks, not that of the ids. An id that the team's picks don't
  // contain yields no row.
  const picksIn = (teamId: string, ids: readonly string[]) =>
    teams.picksOf(teamId).filter((pick) => ids.includes(pick.id))
  const { tradeePlayerIds, tradeeTeamId, traderDropPlayerIds, traderPlayerIds } = proposal
  // Picks of either side count: with ['4'] from the tradee and none from the trader, the joined
  // list has length 1, so this is true.
  const hasPicks = [...proposal.tradeeDraftPickIds, ...proposal.traderDraftPickIds].length > 0
  // Shared by two sections, because the user's team can both receive and drop players.
  const own = shapeTeamInfo(id.teamId)
  // What one side gives is listed under the other: the tradee's section has the trader's players
  // and picks, and the user's has the tradee's. The third section exists only if someone is
  // dropped. isWhole needs both rosters for the week, but the draft picks only if the trade has
  // some, so a failed load of picks doesn't block a trade of players alone.
  return {
    canTradePicks: teams.canTradePicks,
    hidePlayerRank: teams.hidePlayerRank,
    id,
    isWhole:
      (teams.arePicksKnown || !hasPicks) &&
      [id.teamId, tradeeTeamId].every((teamId) => hasRoster({ ...id, teamId }, slices)),
    sections: [
      {
        ...shapeTeamInfo(tradeeTeamId),
        draftPicks: picksIn(id.teamId, proposal.traderDraftPickIds),
        managerAction: 'receives' as const,
        players: playersOf(traderPlayerIds),
      },
      {
        ...own,
        draftPicks: picksIn(tradeeTeamId, proposal.tradeeDraftPickIds),
        managerAction: 'receives' as const,
        players: playersOf(tradeePlayerIds),
      },
      ...(traderDropPlayerIds.length
        ? [{ ...own, managerAction: 'dropping' as const, players: playersOf(traderDropPlayerIds) }]
        : []),
    ],
    /** When the trade takes effect. */
    begin: teams.beginOf({ gets: tradeePlayerIds, gives: traderPlayerIds }),
  }
}

const connector = connect(
  () => {
    // connect calls the outer function once for each mounted screen, so what keptView keeps
    // belongs to that screen and lasts from one store update to the next. Made inside the inner
    // function, it would start anew at each update.
    const getView = keptView(shapeView)
    return (state: RootState, own: ParamsOf<'propose-trade'>) => ({
      view: getView(getSelectedId(state), own, tradeSlicesOf(state)),
    })
  },
  { confirmProposal, loadTradingTeams },
)

type Props = ParamsOf<'propose-trade'> & ConnectedProps<typeof connector> & FocusProps

/** The last step of a trade proposal: a summary, to which the user can add a comment. */
export const BaseProposeTradeConfirmScreen = ({ isFocused, view, ...props }: Props) => {
  const { canTradePicks, hidePlayerRank, id, isWhole, sections } = view
  useOpenedLeague(isFocused, id.leagueId)
  // The league comes from the selection in the store and is placed after the params, so it wins
  // over a leagueId among them.
  const [comment, setComment] = useComment(NAVIGATORS.PROPOSE_TRADE, {
    ...props,
    leagueId: id.leagueId,
  })
  // Sends the comment as it stands in the latest render. While isSending is true the button is
  // disabled, so a second press can't send the proposal twice.
  const { isSending, send } = useLastStep(NAVIGATORS.PROPOSE_TRADE, () =>
    props.confirmProposal(id, props, comment),
  )
  // The previous steps have loaded both teams, but a reload in a browser loses them.
  const load = () => props.loadTradingTeams(id, props.tradeeTeamId, { withPicks: canTradePicks })
  // Loads only while the screen is focused and something is missing. canTradePicks is listed
  // beside the ids because it decides whether load asks for picks.
  const { reload, status } = useLoadOnce(isFocused && !isWhole, load, [
    id.leagueId,
    id.teamId,
    canTradePicks,
  ])

  // Both early returns also check isWhole, so a summary that is complete shows whatever the status
  // of the load. They have to stay below the hooks, which React needs to be called in the same
  // order in each render.
  if (!isWhole && status === 'loading') return <ScreenContainer loading />
  if (!isWhole && status === 'failed') {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Couldn’t load this trade" />
      </ScreenContainer>
    )
  }
  // The section keys join team and action, because the user's team can appear twice: "1 receives"
  // and "1 dropping". The button is also disabled once the trade would begin too late.
  return (
    <ScreenContainer
      avoidKeyboard
      footer={
        <Button
          accessibilityHint="Confirm the proposed trade"
          accessibilityLabel="Propose trade"
          disabled={isSending || view.begin.isTooLate}
          loading={isSending}
          onPress={send}
          primary
        >
          Propose Trade
        </Button>
      }
      scroll
    >
      <View style={styles.column}>
        <Card>
          <CardItem padding={16}>
            {sections.map(({ teamId, ...section }) => (
              <SummarySection
                {...section}
                hidePlayerRank={hidePlayerRank}
                key={`${teamId} ${section.managerAction}`}
              />
            ))}
            <Text style={styles.week}>{countsFrom(view.begin)}</Text>
            <TextInput
              accessibilityLabel="Comment text field"
              label="Comment"
              onChangeText={setComment}
              value={comment}
            />
          </CardItem>
        </Card>
      </View>
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost, so isFocused passes through connect to the screen as an ordinary
 * prop.
 */
export const ProposeTradeConfirmScreen = withNavigationFocus(
  connector(BaseProposeTradeConfirmScreen),
)

const styles = StyleSheet.create({
  column: flowColumn,
  week: { ...LETTERING.text, color: COLORS.SCORPION, paddingBottom: 8 },
})
