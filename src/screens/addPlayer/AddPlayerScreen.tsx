import { useCallback, useState } from 'react'
import { SectionList, StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getPlayerDetails } from '@/api/vuzazad/actions/player'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { LoadFailure } from '@/components/pagedList/LoadFailure'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { useLoadOnce } from '@/navigation/useLoad'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { useStillWanted } from '@/navigation/useStillWanted'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { AddedPlayer } from './AddedPlayer'
import { AddPlayerFooter } from './AddPlayerFooter'
import type { AdditionRoute } from './additionOf'
import { createAddPlayerView } from './addPlayerView'
import { DropAdvice } from './DropAdvice'
import { chooseDrop, EMPTY_PLACE, firstDrops } from './drops'
import { EmptyPlaceCard } from './EmptyPlaceCard'
import { openProfile } from './openProfile'
import { RosterPlayerCard } from './RosterPlayerCard'
import { submitAddition } from './submitAddition'

const connector = connect(
  () => {
    const getView = createAddPlayerView()
    return (state: RootState, own: AdditionRoute) => ({ view: getView(state, own) })
  },
  { getPlayerDetails, getTeamRoster, submitAddition },
)

type Props = AdditionRoute & ConnectedProps<typeof connector> & FocusProps

/** Adds a player to the user's team, or claims him, once it is settled who goes for him. */
export const BaseAddPlayerScreen = (props: Props) => {
  const { dropPlayerId, fromScreen, isFocused, playerId, view, waiverBid } = props
  const { hasRoom, hasRoster, hidePlayerRank, id, sections, waiverEndDate } = view
  const isClaim = Boolean(waiverEndDate)
  useOpenedLeague(isFocused, id.leagueId)
  const { leagueId, week } = id
  // After a page was loaded anew, nothing is held of the player, nor whether he is on waivers.
  const isReady = hasRoster && !view.card.empty
  const load = async () => {
    const [hasWorked] = await Promise.all([
      props.getTeamRoster(id, 'quietly'),
      !view.card.empty || props.getPlayerDetails({ leagueId, playerId, week }),
    ])
    return hasWorked
  }
  const { reload, status } = useLoadOnce(isFocused && !isReady, load, [leagueId, week])

  const [chosen, setChosen] = useState<readonly string[]>()
  const drops = chosen ?? firstDrops({ dropPlayerId, hasRoom })
  const choose = useCallback(
    (drop: string) =>
      setChosen((held = firstDrops({ dropPlayerId, hasRoom })) => chooseDrop(held, drop, isClaim)),
    [dropPlayerId, hasRoom, isClaim],
  )
  const openRosterPlayer = useCallback(
    (focusedPlayer: string) =>
      openProfile(
        focusedPlayer,
        sections.flatMap(({ data }) => data),
        trackingValues.view.addPlayer,
      ),
    [sections],
  )

  const [isSending, setSending] = useState(false)
  const ask = useStillWanted()
  const submit = async () => {
    const isWanted = ask()
    setSending(true)
    const addition = { dropPlayerIds: drops, fromScreen, playerId, waiverBid }
    const { isDone, standing } = await props.submitAddition(addition)
    // Whoever has left the flow meanwhile may have begun another one.
    if (!isWanted()) return
    if (isDone) {
      NavigationService.goBack(NAVIGATORS.ADD_PLAYER)
      return
    }
    setSending(false)
    setChosen((held = drops) => held.filter((drop) => !standing.includes(drop)))
  }

  if (!isReady && status === 'loading') return <ScreenContainer loading />
  if (!hasRoster && status === 'failed') {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Error loading roster" />
      </ScreenContainer>
    )
  }
  return (
    <ScreenContainer
      footer={
        <AddPlayerFooter
          count={drops.length}
          isSending={isSending}
          onSubmit={submit}
          waiverEndDate={waiverEndDate}
        />
      }
      safeBottom
    >
      <SectionList
        contentContainerStyle={styles.content}
        extraData={drops}
        keyExtractor={({ playerId }) => playerId}
        ListHeaderComponent={
          <>
            <DropAdvice hasRoom={hasRoom} isClaim={isClaim} />
            <AddedPlayer
              analytics={trackingValues.view.addPlayer}
              card={view.card}
              hidePlayerRank={hidePlayerRank}
              playerId={playerId}
            />
            {hasRoom ? (
              <EmptyPlaceCard
                isChosen={drops.includes(EMPTY_PLACE)}
                onChoose={() => choose(EMPTY_PLACE)}
              />
            ) : null}
          </>
        }
        renderItem={({ item }) => (
          <RosterPlayerCard
            {...item}
            hidePlayerRank={hidePlayerRank}
            isChosen={drops.includes(item.playerId)}
            onChoose={choose}
            onOpen={openRosterPlayer}
          />
        )}
        renderSectionHeader={({ section }) => (
          <SectionHeader>
            <SectionHeaderSubhead>{section.title}</SectionHeaderSubhead>
          </SectionHeader>
        )}
        sections={sections}
        stickySectionHeadersEnabled={false}
      />
    </ScreenContainer>
  )
}

export const AddPlayerScreen = connector(withNavigationFocus(BaseAddPlayerScreen))

const styles = StyleSheet.create({
  content: { ...columnWidth, alignSelf: 'center', padding: 8 },
})
