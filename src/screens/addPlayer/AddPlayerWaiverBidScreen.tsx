/*
 * Takes a whole-dollar bid for a player and passes it to the add-player screen as `waiverBid`; no
 * claim is sent from here. The connector derives the player's view and the teams' waiver order
 * from the store, and `useLoad` fetches the player's details. The typed text is the one state that
 * the input, the percentage buttons and the submit button share. The budget left to the user's own
 * team caps the bid and gives the percentage amounts.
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
import { KEYBOARD_TYPES } from '@/components/textInput/keyboardTypes'
import { TextInput } from '@/components/textInput/TextInput'
import { useTypedText } from '@/components/textInput/useTypedText'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { WaiverPriority } from '@/components/waiverPriority/WaiverPriority'
import { getWaiverPriorities } from '@/components/waiverPriority/waiverPriorities'
import { getWaiverEndDateText } from '@/domain/waiver/waiverEnd'
import { useLoad } from '@/loading/useLoad'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { MINUTE } from '@/util/durations'
import { AddedPlayer } from './AddedPlayer'
import { createAddPlayerView } from './addPlayerView'
import { loadAddedPlayer } from './loadAddedPlayer'
import { getShareOfBudget, isValidOffer, offerField } from './waiverOffer'

/**
 * `waiverBid` is left out because this screen produces it: the other parameters come in with the
 * route, and the bid joins them in `submit`.
 */
type OfRoute = Omit<ParamsOf<'add-player'>, 'waiverBid'>

const connector = connect(
  () => {
    // React Redux calls the outer function once per mounted screen, so `getView` lasts across
    // store updates. Created inside the inner function, it would lose whatever it keeps from one
    // view to the next.
    const getView = createAddPlayerView()
    return (state: RootState, own: OfRoute) => {
      const view = getView(state, own)
      const { leagueId, season, userId } = view.id
      const { leagueState } = state
      return { teams: getWaiverPriorities({ leagueId, leagueState, season, userId }), view }
    }
  },
  { loadAddedPlayer },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OfRoute

/**
 * Each number is also the React key of its button, so none may occur twice.
 */
const PERCENTAGES = [5, 10, 20, 30]

/** Asks how much of the waiver budget the user offers for a player. */
export const BaseAddPlayerWaiverBidScreen = (props: Props) => {
  const { dropPlayerId, fromScreen, isFocused, playerId, teams, view } = props
  const { card, hasCard, hidePlayerRank, id, isBarred, waiverEndDate } = view
  const { leagueId, week } = id
  useOpenedLeague(isFocused, leagueId)
  const load = () => props.loadAddedPlayer({ leagueId, playerId, week })
  // `hasCard` is false for a player of whom a list brought just the name and points, so such a
  // player doesn't count as known here.
  const { reload, status } = useLoad(isFocused, load, [leagueId, playerId, week], {
    isKnown: hasCard,
    maxAge: MINUTE,
  })
  // The field's name contains both league and player, so a bid typed for one player doesn't turn
  // up for another. The value stays a string: an emptied field is '' and fails `isValidOffer`,
  // whereas a conversion to a number would make it 0, a valid bid.
  const [waiverBid, setWaiverBid] = useTypedText(offerField(leagueId, playerId), '0')
  // Undefined if the user's team isn't in the list. Then the percentage buttons are disabled, the
  // maximum is left blank, and any whole number can be submitted.
  const budget = teams.find((team) => team.id === id.teamId)?.waiverBudgetRemaining

  const pending = waiverEndDate ? getWaiverEndDateText(waiverEndDate) : ''
  // For a barred player, `view.note` holds the obstacle, which explains the disabled button.
  // Otherwise it may hold a remark about weeks, and the end of the waivers is shown instead.
  const note = isBarred ? view.note : pending

  // A bid of nothing travels as the string '0', which is truthy, so `submitAddition` still sends
  // it as a bid; only '' means that there is none.
  const submit = () =>
    debouncedNavigate(SCREENS.ADD_PLAYER.KEY, {
      dropPlayerId,
      fromScreen,
      playerId,
      waiverBid,
    })

  // Both early returns require that the card is missing. Once it is known, a later load or a
  // failed one leaves the form and the typed bid on screen.
  if (!hasCard && status === 'loading') return <ScreenContainer loading />
  if (!hasCard && status === 'failed') {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Couldn’t load this player" />
      </ScreenContainer>
    )
  }
  return (
    <ScreenContainer avoidKeyboard scroll>
      <View style={styles.column}>
        <Card>
          <CardItem divider header>
            <AddedPlayer
              analytics={trackingValues.view.addPlayerSubmitBidWaiverClaim}
              card={card}
              hidePlayerRank={hidePlayerRank}
              playerId={playerId}
            />
            <View style={styles.offer}>
              <View style={styles.field}>
                <TextInput
                  accessibilityLabel="Waiver offer amount name text field"
                  keyboardType={KEYBOARD_TYPES.NUMBER_PAD}
                  label="Waiver Offer Amount"
                  onChangeText={setWaiverBid}
                  returnKeyType="done"
                  value={waiverBid}
                />
              </View>
              <View style={styles.limits}>
                <Text style={styles.limit}>Min Offer: $0</Text>
                <Text style={styles.limit}>{`Max Offer: $${budget ?? ''}`}</Text>
              </View>
            </View>
            <View style={styles.shares}>
              {PERCENTAGES.map((percent) => {
                // With a budget of 7, 5 percent is 0.35 and gives '0', and 30 percent is 2.1 and
                // gives '2'. An unknown budget gives undefined, which disables the button.
                const share = getShareOfBudget(budget, percent)
                return (
                  <View key={percent} style={styles.share}>
                    <Button
                      accessibilityLabel={`${percent} percent budget`}
                      disabled={share === undefined}
                      onPress={() => setWaiverBid(share ?? waiverBid)}
                      text
                    >
                      {`${percent}%`}
                    </Button>
                  </View>
                )
              })}
            </View>
          </CardItem>
          <CardItem footer>
            <Button
              accessibilityLabel="Submit waiver claim"
              disabled={isBarred || !isValidOffer(waiverBid, budget)}
              onPress={submit}
              primary
            >
              Submit Waiver Claim
            </Button>
            {note ? <Text style={styles.pending}>{note}</Text> : null}
          </CardItem>
        </Card>
        <Card>
          <CardItem padding={0}>
            <WaiverPriority budget teams={teams} />
          </CardItem>
        </Card>
      </View>
    </ScreenContainer>
  )
}

/**
 * The focus wrapper must be the outer one: `isFocused` then reaches the connected component as an
 * own prop and is passed on to the screen.
 */
export const AddPlayerWaiverBidScreen = withNavigationFocus(connector(BaseAddPlayerWaiverBidScreen))

/**
 * `field` takes the width that `limits` leaves in the row, and the equal `flex` of each `share`
 * makes the percentage buttons equally wide.
 */
const styles = StyleSheet.create({
  column: { ...flowColumn, gap: 8 },
  offer: { alignItems: 'center', flexDirection: 'row', gap: 16, paddingTop: 16 },
  field: { flex: 1 },
  limits: { maxWidth: 112 },
  limit: { ...LETTERING.caption, color: COLORS.SCORPION },
  shares: { flexDirection: 'row', gap: 8, paddingVertical: 8 },
  share: { flex: 1 },
  pending: { ...LETTERING.text, paddingTop: 8, textAlign: 'center' },
})
