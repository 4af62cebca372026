import { type ReactNode, useState } from 'react'
import { Pressable } from 'react-native'
import { useStore } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import type { VuzazadPlayer } from '@/domain/player/types'
import type { RootState } from '@/store/types'
import { type Story, VerticalVideo } from '@/video/VerticalVideo'
import { Video } from '@/video/Video'
import { Page, Specimen } from '../Page'

const HIGHLIGHTS = [
  { url: '/videos/files/highlight-1.webm', title: 'A kick from 52 yards decides the night game' },
  { url: '/videos/files/highlight-2.webm', title: 'Every touchdown of the week' },
]

const tellStories = ({ name, qorGlobalEntityId }: VuzazadPlayer): readonly Story[] =>
  [1, 2].map((part) => ({
    authorName: 'Maren Oduya',
    playerId: qorGlobalEntityId ?? '',
    publishedTimestamp: new Date(Date.now() - part * 5_400_000).toISOString(),
    showName: `Part ${part} of ${name}`,
    url: `/videos/files/story-${encodeURIComponent(name ?? '')}-${part}.webm`,
  }))

type Close = () => void

export const Videos = () => {
  const { getState } = useStore<RootState>()
  const [players] = useState(() =>
    Object.values(getState().playerState.players ?? {})
      .filter(({ imageUrl, qorGlobalEntityId }) => imageUrl && qorGlobalEntityId)
      .slice(0, 2),
  )
  const [opened, setOpened] = useState('')
  const [started, setStarted] = useState('')
  const [rowPresses, setRowPresses] = useState(0)

  const samples: Readonly<Record<string, (close: Close) => ReactNode>> = {
    'Two videos': (close) => <Video onDismiss={close} playlist={HIGHLIGHTS} />,
    'A video over and over': (close) => (
      <Video loop onDismiss={close} playlist={HIGHLIGHTS.slice(0, 1)} staging />
    ),
    'A video that is gone': (close) => (
      <Video onDismiss={close} playlist={[{ title: 'Gone', url: '/gone.webm' }, ...HIGHLIGHTS]} />
    ),
    'Stories of two players': (close) => (
      <VerticalVideo
        index={1}
        onDismiss={close}
        onVideoStart={({ index, playlistIndex }) => setStarted(`${playlistIndex}/${index}`)}
        playlist={players.map(tellStories)}
        playlistIndex={0}
      />
    ),
  }
  return (
    <Page>
      {Object.entries(samples).map(([name, open]) => (
        <Specimen key={name} name={name}>
          <Pressable onPress={() => setRowPresses(rowPresses + 1)}>
            <Button onPress={() => setOpened(name)}>{name}</Button>
            {opened === name ? open(() => setOpened('')) : null}
          </Pressable>
        </Specimen>
      ))}
      <Text testID="lastStory">{started}</Text>
      <Text testID="rowPresses">{rowPresses}</Text>
    </Page>
  )
}
