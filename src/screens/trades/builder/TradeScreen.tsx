/*
 * Lays out the league's teams as columns in a horizontal list and lets the user mark one as trade
 * partner. The user's own column is the list's header, so it scrolls along but can't be chosen.
 * The choice is kept together with its league and checked against the selected league on each
 * render; the resulting team id marks the column, enables the button and becomes the parameter of
 * the next step.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { useKeptIds } from '@/components/rosterPicker/useKeptIds'
import { debouncedNavigate, debouncedPush } from '@/navigation/navigationFunctions'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { BuilderStep } from './BuilderStep'
import { createBuilderView, type TradedPlayer, type TradeSide } from './builderView'
import { TeamColumn } from './TeamColumn'

const connector = connect(() => {
  // Called without a partner's id below, so the view has all other teams that aren't abandoned.
  const getView = createBuilderView()
  return (state: RootState) => ({ view: getView(state) })
})

type Props = ConnectedProps<typeof connector> & FocusProps

/**
 * Passes the whole list along with the pressed player, who is the one in focus.
 */
const openProfile = ({ playerId }: TradedPlayer, players: readonly TradedPlayer[]) =>
  openPlayerProfile(
    {
      focusedPlayer: playerId,
      fromAnalytics: trackingValues.view.trades,
      players,
      shouldHaveTeamAction: false,
    },
    debouncedPush,
  )

/**
 * Team ids keep each column's identity when the order of the teams changes, which list positions
 * wouldn't.
 */
const keyOf = ({ team }: TradeSide) => team.id

/** Shows every team of the league side by side and asks with which one to trade. */
export const BaseTradeScreen = ({ isFocused, view }: Props) => {
  const { id, others, own } = view
  // Other leagues may use the same ids for their teams.
  const [[leagueId, teamId = ''], setChosen] = useKeptIds('tradePartner', [])
  // With `['7', '2']` kept, league 7 yields team 2, while league 8 yields an empty id: no column
  // is marked and the button is disabled. Unmarking a team stores an empty list, which ends the
  // same way.
  const tradeeTeamId = leagueId === id.leagueId ? teamId : ''
  // Marking a team leaves `data` unchanged, so `extraData` tells the list about the new choice.
  return (
    <BuilderStep
      footer={
        <Button
          accessibilityHint="Continue to propose trade offer"
          accessibilityLabel="Continue"
          disabled={!tradeeTeamId}
          onPress={() => debouncedNavigate(SCREENS.TRADE_PROPOSE.KEY, { tradeeTeamId })}
          primary
        >
          Start Trade Proposal
        </Button>
      }
      isFocused={isFocused}
      text="Select a team to trade with to start a trade proposal"
      title="Select a Team to Trade With"
      view={view}
    >
      <FlatList
        contentContainerStyle={styles.teams}
        data={others}
        extraData={tradeeTeamId}
        horizontal
        keyExtractor={keyOf}
        ListHeaderComponent={
          own ? (
            <View style={styles.own}>
              <TeamColumn {...own} onPlayerPress={openProfile} season={id.season} />
            </View>
          ) : null
        }
        renderItem={({ item }) => (
          <View style={styles.other}>
            <TeamColumn
              {...item}
              onPlayerPress={openProfile}
              onTeamSelectionChange={(isSelected) =>
                setChosen(isSelected ? [id.leagueId, item.team.id] : [])
              }
              season={id.season}
              teamSelected={item.team.id === tradeeTeamId}
            />
          </View>
        )}
        showsHorizontalScrollIndicator={false}
      />
    </BuilderStep>
  )
}

export const TradeScreen = withNavigationFocus(connector(BaseTradeScreen))

/**
 * Growing to the full width lets a few teams sit in the centre, while more of them simply scroll.
 */
const styles = StyleSheet.create({
  teams: { alignItems: 'flex-start', flexGrow: 1, justifyContent: 'center', padding: 8 },
  own: { marginRight: 8, width: 128 },
  // Just wide enough for most teams' names.
  other: { width: 100 },
})
