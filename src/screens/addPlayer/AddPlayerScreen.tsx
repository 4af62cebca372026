/*
 * Lets the user choose whom to drop for a new player, then sends the addition or the waiver
 * claims. The store's view tells whether there is room, whether the player is on waivers and
 * whether adding is barred. The kept selection is narrowed to the drops possible now, and that
 * narrowed list is what is marked, counted and sent. After a success the flow closes; after a
 * failure the accepted claims leave the selection and the data is loaded again.
 */
import { useCallback, useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getComingRosters } from '@/api/vuzazad/actions/teamRoster'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { RosterPicker } from '@/components/rosterPicker/RosterPicker'
import { useKeptIds } from '@/components/rosterPicker/useKeptIds'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { keepTyped } from '@/components/textInput/useTypedText'
import { canBeChosen } from '@/domain/roster/rosterRows'
import { useLoad } from '@/loading/useLoad'
import { useStillWanted } from '@/loading/useStillWanted'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { allWorked } from '@/store/allWorked'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { MINUTE } from '@/util/durations'
import { AddedPlayer } from './AddedPlayer'
import { AddPlayerFooter } from './AddPlayerFooter'
import { createAddPlayerView } from './addPlayerView'
import { AVATAR_AD } from './avatarAd'
import { DropAdvice } from './DropAdvice'
import { chooseDrop, EMPTY_PLACE, firstDrops } from './drops'
import { EmptyPlaceCard } from './EmptyPlaceCard'
import { loadAddedPlayer } from './loadAddedPlayer'
import { submitAddition } from './submitAddition'
import { offerField } from './waiverOffer'

const connector = connect(
  () => {
    // The outer function runs once for each mounted screen and the inner one on store updates, so
    // anything the view function remembers belongs to one screen.
    const getView = createAddPlayerView()
    return (state: RootState, own: ParamsOf<'add-player'>) => ({ view: getView(state, own) })
  },
  { getComingRosters, loadAddedPlayer, submitAddition },
)

type Props = ParamsOf<'add-player'> & ConnectedProps<typeof connector> & FocusProps

/** Adds or claims a player. The user selects whom to drop. */
export const BaseAddPlayerScreen = (props: Props) => {
  const { dropPlayerId, fromScreen, isFocused, playerId, view, waiverBid } = props
  const { hasCard, hasComing, hasRoom, hasRoster, hidePlayerRank, id, waiverEndDate } = view
  const isClaim = Boolean(waiverEndDate)
  useOpenedLeague(isFocused, id.leagueId)
  const { leagueId, week } = id
  // All three parts are needed: room depends on the coming weeks too, not just on the present
  // roster.
  const isReady = hasRoster && hasComing && hasCard
  const load = () =>
    allWorked([
      props.getComingRosters(id, { fresh: true }),
      // Another team may have taken the player since he was last loaded.
      props.loadAddedPlayer({ leagueId, playerId, week }),
    ])
  const { reload, status, update } = useLoad(isFocused, load, [leagueId, week], {
    isKnown: isReady,
    maxAge: MINUTE,
  })

  // Stays undefined until the user selects something. Until then the first drops are worked out at
  // each render and follow a change of hasRoom. The player's id in the key keeps the selections
  // for different players apart.
  const [chosen, setChosen] = useKeptIds(`drops.${playerId}`, undefined)
  const wanted = chosen ?? firstDrops({ dropPlayerId, hasRoom })
  // Only the result is narrowed, not the kept selection, so a drop that becomes possible again
  // counts again.
  const possible = wanted.filter((drop) =>
    drop === EMPTY_PLACE ? hasRoom : canBeChosen(view.teamRoster, drop),
  )
  // If the waivers end meanwhile, the player is added instead of claimed, with a single drop.
  const drops = isClaim ? possible : possible.slice(0, 1)
  // The default covers the first touch, when nothing is kept yet: the choice is then applied to
  // the first drops the user sees. For a claim, choosing 12 and then 15 holds both; for a plain
  // addition 15 replaces 12.
  const choose = useCallback(
    (drop: string) =>
      setChosen((held = firstDrops({ dropPlayerId, hasRoom })) => chooseDrop(held, drop, isClaim)),
    [dropPlayerId, hasRoom, isClaim, setChosen],
  )
  const [isSending, setSending] = useState(false)
  const ask = useStillWanted()
  const submit = async () => {
    // Taken before the request, so that it can tell afterwards whether this visit to the screen is
    // still the one that asked.
    const isWanted = ask()
    // Disables the button during the request, which keeps a second press from sending the same
    // claims again.
    setSending(true)
    const addition = { dropPlayerIds: drops, fromScreen, playerId, waiverBid }
    const { isDone, standing } = await props.submitAddition(addition)
    // Comes before the check below, so the typed offer is cleared after a success even if the user
    // has left.
    if (isDone) keepTyped(offerField(leagueId, playerId), '')
    // The user may have left this flow meanwhile, and begun another one.
    if (!isWanted()) return
    if (isDone) {
      NavigationService.goBack(NAVIGATORS.ADD_PLAYER)
      return
    }
    setSending(false)
    // Takes out what was accepted, or the next press would claim it twice. With EMPTY_PLACE, 12
    // and 15 selected and only EMPTY_PLACE standing, 12 and 15 remain. If the user never touched
    // the selection, the drops just sent are the starting point.
    setChosen((held = drops) => held.filter((drop) => !standing.includes(drop)))
    // A game may have started since, or the roster may have changed on another device.
    update()
  }

  // These early returns come after all hooks, whose order must not change between renders. A
  // reload of known data doesn't end here, so the screen stays in place while it runs.
  if (!isReady && status === 'loading') return <ScreenContainer loading />
  // A failed load replaces the screen only if the roster or the player is missing. Otherwise the
  // data already held stays on view and can be used.
  if (status === 'failed' && (!hasRoster || view.card.empty)) {
    return (
      <ScreenContainer>
        <LoadFailure
          onPress={reload}
          text={hasRoster ? 'Couldn’t load this player' : 'Couldn’t load the roster'}
        />
      </ScreenContainer>
    )
  }
  // A barred player gives the footer a count of 0, which disables the button while the selection
  // remains marked.
  return (
    <ScreenContainer
      footer={
        <AddPlayerFooter
          count={view.isBarred ? 0 : drops.length}
          isSending={isSending}
          onSubmit={submit}
          waiverEndDate={waiverEndDate}
        />
      }
    >
      <RosterPicker
        adConfig={AVATAR_AD}
        analytics={trackingValues.view.addPlayer}
        header={
          <>
            <DropAdvice
              hasRoom={hasRoom}
              isBarred={view.isBarred}
              isClaim={isClaim}
              note={view.note}
            />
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
        hidePlayerRank={hidePlayerRank}
        onPlayerSelect={choose}
        selectedPlayerIds={drops}
        teamRoster={view.teamRoster}
      />
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost because isFocused has to pass through the connected component as
 * one of its own props.
 */
export const AddPlayerScreen = withNavigationFocus(connector(BaseAddPlayerScreen))
