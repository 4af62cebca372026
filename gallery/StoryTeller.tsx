/*
 * Steps through stories in a modal and tells the caller about each start and the end. Two indexes
 * in state start from the props and choose the current story on each render.
 */
import { useEffect, useState } from 'react'
import { Modal } from 'react-native'
import { Button } from '@/components/button/Button'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import { Text } from '@/components/text/Text'
import { Page } from './Page'

/** Replaces the app's story player, and shows only the stories' names. */
const VerticalVideo = (props: StoryPlayerProps) => {
  const { onDismiss, onVideoStart } = props
  const [index, setIndex] = useState(props.index)
  const [playlistIndex, setPlaylistIndex] = useState(props.playlistIndex)
  // Without a playlistIndex prop, the playlist holds the stories themselves; with one, it holds
  // lists of stories.
  const playlist =
    props.playlistIndex === undefined ? props.playlist : props.playlist[playlistIndex ?? 0]

  // biome-ignore lint/correctness/useExhaustiveDependencies: a story starts once.
  useEffect(() => onVideoStart({ index, playlistIndex }), [index, playlistIndex])

  // With lists of two stories and one, the presses lead from 0/0 to 0/1, then to 1/0, and the next
  // one dismisses.
  const goOn = () => {
    if (playlist?.[index + 1]) return setIndex(index + 1)
    if (playlistIndex === undefined || !props.playlist[playlistIndex + 1]) return onDismiss()
    setPlaylistIndex(playlistIndex + 1)
    setIndex(0)
  }
  return (
    <Modal>
      <Page>
        <Text h2 testID="storyTitle">
          {String(playlist?.[index]?.title)}
        </Text>
        <Button onPress={goOn}>Next story</Button>
        <Button onPress={onDismiss}>Close</Button>
      </Page>
    </Modal>
  )
}

export const storyTeller = {
  VerticalVideo,
  closeModule: async () => undefined,
  isPresented: async () => false,
}
