/*
 * Lists the mock drafts of one format at a time and leads the user into them. The drafts live in
 * the store: `useMockDrafts` loads them while the screen is in focus, and `getSectionData` picks
 * and groups them by the chosen tab and the user. A press on a card goes through `open`, which
 * looks for the user's team in that draft. Changing tabs filters what is already in the store and
 * starts no load.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getMockDraftLeagues } from '@/api/draft/loads'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { draftFormat } from '@/domain/constants'
import type { MockDraftLeague } from '@/domain/draft/types'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { LeagueCard } from './LeagueCard'
import { findCurrentTeam, getSectionData, openMockDraft } from './mockLeagues'
import { useMockDrafts } from './useMockDrafts'

const connector = connect(
  ({ draftState, userState }: RootState) => ({
    mockDraftLeagues: draftState.mockDraftLeagues,
    userId: getUserId(userState),
  }),
  { getMockDraftLeagues },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/**
 * The tabs, in the order shown. `format` is compared with the `draftFormat` of the leagues, so it
 * must be the backend's value and not a text for users.
 */
const FORMATS = [
  { format: draftFormat.standard, label: 'Standard Draft' },
  { format: draftFormat.salaryCap, label: 'Salary Cap Draft' },
]

export const BaseMockDraftScreen = (props: Props) => {
  const { getMockDraftLeagues, isFocused, mockDraftLeagues, userId } = props
  const [shownFormat, setShownFormat] = useState<string>(draftFormat.standard)
  // These hooks must stay above the early return for loading, since React needs the same hooks in
  // the same order on every render.
  const { isRefreshing, refresh, reload, status } = useMockDrafts(
    isFocused,
    mockDraftLeagues,
    getMockDraftLeagues,
  )
  // The store may hold old drafts, which have begun since.
  if (status === 'loading') return <ScreenContainer loading />

  // A user with a team in the draft skips the join screen and opens the draft with that team's ID.
  // Without a user ID no team is found, so the join screen opens.
  const open = (league: MockDraftLeague) => {
    const { mockLeagueId } = league
    const team = findCurrentTeam(league, userId)
    if (team) openMockDraft(mockLeagueId, team.teamId)
    else debouncedNavigate(SCREENS.MOCK_DRAFT_JOIN.KEY, { mockDraftLeagueId: mockLeagueId })
  }
  // A failed load doesn't hide the list: drafts still in the store stay below the failure message.
  // The text for an empty section waits for `loaded`, so that a failure doesn't read as if there
  // were no drafts.
  return (
    <>
      <View style={styles.tabs}>
        {FORMATS.map(({ format, label }) => (
          <View key={format} style={styles.tab}>
            <Button
              accessibilityLabel={label}
              filter
              onPress={() => setShownFormat(format)}
              reverse={format === shownFormat}
            >
              {label}
            </Button>
          </View>
        ))}
      </View>
      <ScreenContainer column onRefresh={refresh} refreshing={isRefreshing} scroll>
        {status === 'failed' ? (
          <LoadFailure onPress={reload} text="Couldn’t load mock drafts" />
        ) : null}
        {getSectionData(mockDraftLeagues ?? [], shownFormat, userId).map(({ leagues, title }) => (
          <View key={title}>
            <SectionHeader>
              <SectionHeaderSubhead>{title}</SectionHeaderSubhead>
            </SectionHeader>
            <View style={styles.cards}>
              {leagues.map((league) => (
                <LeagueCard
                  key={league.mockLeagueId}
                  league={league}
                  onPress={() => open(league)}
                />
              ))}
              {leagues.length || status !== 'loaded' ? null : (
                <Text style={styles.none}>No open mock drafts right now. Check back soon.</Text>
              )}
            </View>
          </View>
        ))}
      </ScreenContainer>
    </>
  )
}

/**
 * The order matters: `withNavigationFocus` is outermost, and `connect` passes the `isFocused` it
 * gets on to the screen.
 */
export const MockDraftScreen = withNavigationFocus(connector(BaseMockDraftScreen))

const styles = StyleSheet.create({
  tabs: {
    backgroundColor: COLORS.WHITE,
    borderBottomColor: COLORS.MERCURY,
    borderBottomWidth: 2,
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'center',
    padding: 8,
  },
  tab: { flex: 1, maxWidth: 240 },
  cards: { gap: 8, paddingBottom: 8 },
  none: { ...LETTERING.text, color: COLORS.SCORPION },
})
