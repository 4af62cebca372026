/*
 * Lists the teams of a mock draft, lets the user take an open one and enters the draft.
 * useMockDrafts loads the leagues, and the connector finds this league and the user's own team
 * among them. A press joins first, or goes straight in if the user has a team. When a finished
 * load shows that the league is gone or full, the user is led to the list, with a message unless
 * they have entered the draft from here.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { RefreshControl, StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getMockDraftLeagues, joinMockDraftLeague } from '@/api/draft/loads'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { FlatList } from '@/components/scroll/lists'
import { TableSeparator } from '@/components/table/TableSeparator'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { showDialog } from '@/platform/views/dialog'
import { serverText } from '@/store/errors'
import { TRY_AGAIN, tellFailure } from '@/store/tellFailure'
import type { AppThunk, RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { findCurrentTeam, openMockDraft } from './mockLeagues'
import { TeamRow } from './TeamRow'
import { useMockDrafts } from './useMockDrafts'

interface OwnProps {
  readonly mockDraftLeagueId: string
}

/** Joins a mock draft. Resolves with an error message, or with '' if it worked. */
const joinMockDraft =
  (mockLeagueId: string, teamId: string): AppThunk<Promise<string>> =>
  async (dispatch) => {
    // Failures become a string instead of a rejection, so `press` needs no catch and its code
    // after the request runs in either case.
    try {
      await dispatch(joinMockDraftLeague({ mockLeagueId, teamId }))
      return ''
    } catch (body) {
      // What was thrown is read as the server's answer. Two errors in it give two lines of text,
      // and a lost connection gives a general message.
      return serverText({ data: body }, TRY_AGAIN)
    }
  }

const connector = connect(
  ({ draftState, userState }: RootState, { mockDraftLeagueId }: OwnProps) => {
    const leagues = draftState.mockDraftLeagues
    const league = leagues?.find(({ mockLeagueId }) => mockLeagueId === mockDraftLeagueId)
    // The team is looked up in the current list instead of being kept in the screen, so a reload
    // that shows the user as its manager is enough to change the rows.
    return { joinedTeamId: findCurrentTeam(league, getUserId(userState))?.teamId, league, leagues }
  },
  { getMockDraftLeagues, joinMockDraft, tellFailure },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

const title = 'Mock Draft Error'

const showList = () =>
  NavigationService.navigate(NAVIGATORS.MOCK_DRAFT, { screen: SCREENS.MOCK_DRAFT.KEY })

/** The teams of a mock draft, from which the user chooses one. */
export const BaseMockDraftJoinScreen = (props: Props) => {
  const { getMockDraftLeagues, isFocused, joinedTeamId, league, leagues, mockDraftLeagueId } = props
  const { reload, status } = useMockDrafts(isFocused, leagues, getMockDraftLeagues)
  // The ID of the team that is being joined, or '' when no request is under way.
  const [joining, setJoining] = useState('')

  // A full league stays open to users who have a team in it.
  const isFull = league && !joinedTeamId && league.maxTeams <= league.numTeams
  // Only a finished load counts, because a missing league means nothing while loading or after a
  // failure. With 10 of 10 teams, the league is closed to a user without a team and open to one
  // with a team.
  const isClosed = status === 'loaded' && (!league || isFull)
  // A ref, since it must outlast renders without causing one. It keeps the message from opening
  // again when the focus returns or a reload finds the league still closed.
  const hasTold = useRef(false)
  const hasEntered = useRef(false)
  // As an effect event it isn't a dependency of the effect below, which therefore runs only when
  // the focus or the closed state changes.
  const tellClosed = useEffectEvent(() => {
    if (hasTold.current) return
    hasTold.current = true
    // A user who comes back from the league's draft needs no error message.
    if (hasEntered.current) showList()
    else {
      const message = 'This league is now closed'
      showDialog({ buttons: [{ onPress: showList, text: 'OK' }], message, title })
    }
  })
  useEffect(() => {
    if (isFocused && isClosed) tellClosed()
  }, [isClosed, isFocused])

  const press = async (teamId: string) => {
    // One request at a time: while it runs, presses on the other rows do nothing either.
    if (joining) return
    if (!joinedTeamId) {
      // This has to come before the request. The user may go elsewhere while it runs, and the
      // draft must not open over another screen then.
      const isHere = rememberPlace()
      setJoining(teamId)
      const refusal = await props.joinMockDraft(mockDraftLeagueId, teamId)
      setJoining('')
      // OK loads the list again, so a place that someone else took shows as taken.
      if (refusal) props.tellFailure({ isHere, message: refusal, onOk: reload, title })
      if (refusal || !isHere()) return
    }
    // Set before the draft opens, so that a league found closed on the way back counts as a draft
    // the user was in.
    hasEntered.current = true
    openMockDraft(mockDraftLeagueId, teamId)
  }
  const isLoading = status === 'loading'
  // Only a load without a league to show takes the whole screen. Later loads keep the teams in
  // view and show the refresh control instead.
  if (!league && isLoading) return <ScreenContainer loading />
  return (
    <ScreenContainer column noPadding>
      {status === 'failed' ? <LoadFailure onPress={reload} text="Couldn’t load teams" /> : null}
      <FlatList
        data={league?.teams}
        extraData={[joinedTeamId, joining]}
        ItemSeparatorComponent={TableSeparator}
        keyExtractor={({ teamId }) => teamId}
        ListHeaderComponent={
          league && !joinedTeamId ? (
            <Text style={styles.hint}>Tap “Open” to take a team and enter the draft.</Text>
          ) : null
        }
        refreshControl={<RefreshControl onRefresh={reload} refreshing={isLoading} />}
        renderItem={({ item: team }) => (
          <TeamRow
            isJoining={team.teamId === joining}
            joinedTeamId={joinedTeamId}
            onPress={() => press(team.teamId)}
            team={team}
          />
        )}
      />
    </ScreenContainer>
  )
}

export const MockDraftJoinScreen = withNavigationFocus(connector(BaseMockDraftJoinScreen))

const styles = StyleSheet.create({
  hint: { ...LETTERING.text, color: COLORS.SCORPION, padding: 16 },
})
