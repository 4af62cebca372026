/*
 * Opens the draft room's connection when the screen mounts, and shows the splash screen until the
 * room reports that it is ready. From then on the tabs stay.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { DraftPickEvaluatorAlert } from '../pickEvaluator/DraftPickEvaluatorAlert'
import { DraftBottomTabNavigator } from './DraftBottomTabNavigator'
import { DraftSplashScreen } from './DraftSplashScreen'
import { openDraftRoom } from './draftRoom'
import type { Room } from './seat'

const connector = connect(null, { openDraftRoom })

type Props = ConnectedProps<typeof connector> & Room

/** The draft room. It stays connected while other screens are open above it. */
export const BaseDraftRoomScreen = ({ leagueId, mockDraft, openDraftRoom, teamId }: Props) => {
  // Nothing sets this back to false, so a later reconnect doesn't replace the tabs, and the user's
  // place in them, with the splash screen.
  const [isOpen, setIsOpen] = useState(false)
  // `openDraftRoom` returns the function that closes the room, which React runs as the effect's
  // clean-up. When the screen unmounts, or the league, the team or `mockDraft` changes, the old
  // room is closed before another opens.
  useEffect(
    () => openDraftRoom({ leagueId, mockDraft, teamId }, () => setIsOpen(true)),
    [leagueId, mockDraft, openDraftRoom, teamId],
  )
  return (
    <View style={styles.room}>
      {isOpen ? <DraftBottomTabNavigator /> : <DraftSplashScreen mockDraft={mockDraft} />}
      <DraftPickEvaluatorAlert />
    </View>
  )
}

export const DraftRoomScreen = connector(BaseDraftRoomScreen)

const styles = StyleSheet.create({ room: { flex: 1 } })
