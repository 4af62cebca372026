/*
 * Opens real video players one at a time: playlists, a broken address, audio, inline video and
 * vertical stories. A button stores the name of its sample, and the matching function then renders
 * the player inside that row, usually with a callback that clears the name again. What the players
 * report goes into page state and is rendered as text with test IDs.
 */
import { type ReactNode, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useStore } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import type { VuzazadPlayer } from '@/domain/player/types'
import type { RootState } from '@/store/types'
import { DISPLAY_MODE, PLAYER_TYPE } from '@/video/broadcast'
import type { VideoHandle } from '@/video/player/videoHandle'
import { type Story, VerticalVideo } from '@/video/VerticalVideo'
import { Video } from '@/video/Video'
import type { StoryParts } from '@/video/vertical/storyParts'
import { Page, Specimen } from '../Page'

/**
 * Two entries, so that moving on to another video can be tried. Samples that need a single video
 * take a slice of the first.
 */
const HIGHLIGHTS = [
  { url: '/videos/files/highlight-1.webm', title: 'A kick from 52 yards decides the night game' },
  { url: '/videos/files/highlight-2.webm', title: 'Every touchdown of the week' },
]

/**
 * Makes two stories per player, published 1.5 and 3 hours ago, since 5,400,000 ms are 1.5 hours.
 * The name is encoded because it becomes part of a path, where a space or slash would break the
 * address.
 */
const tellStories = ({ name, qorGlobalEntityId }: VuzazadPlayer): readonly Story[] =>
  [1, 2].map((part) => ({
    authorName: 'Maren Oduya',
    playerId: qorGlobalEntityId ?? '',
    publishedTimestamp: new Date(Date.now() - part * 5_400_000).toISOString(),
    showName: `Part ${part} of ${name}`,
    url: `/videos/files/story-${encodeURIComponent(name ?? '')}-${part}.webm`,
  }))

/**
 * Handed to each sample, so that a player can ask the page to remove it.
 */
type Close = () => void

/**
 * Has a fixed time of publication, unlike the players' stories, so the replaced date text stays
 * the same whenever the page is opened.
 */
const OWN_STORIES: readonly Story[] = [
  {
    authorName: 'Maren Oduya',
    publishedTimestamp: '2026-10-25T22:00:00Z',
    showName: 'The long way back',
    url: '/videos/files/story-short.webm',
  },
]

/** Replacements for the parts that are drawn over stories. */
const OWN_PARTS: Partial<StoryParts> = {
  // Reads the year in UTC, so the text does not depend on the device's time zone.
  convertDate: (published) => `since ${new Date(published).getUTCFullYear()}`,
  // The same callback serves both directions, and only the label follows the current state.
  renderBottom: ({ mute, muted }) => <Button onPress={mute}>{muted ? 'Louder' : 'Hush'}</Button>,
  renderContentCreator: ({ ageString, authorName }) => (
    <Text style={styles.label}>{`${authorName} ${ageString}`}</Text>
  ),
  renderCustomContentSection: () => <Text style={styles.label}>Chapter 1</Text>,
  // Replacing the header also replaces its way out, so this part has to call close itself.
  renderHeader: ({ close, title }) => <Button onPress={close}>{`Leave ${title}`}</Button>,
  renderPresBy: () => <Text style={styles.label}>Paid for by nobody</Text>,
}

/** Callbacks that record what the video player reports. */
const listenTo = (tell: (what: string) => void) => ({
  // Each callback becomes one line of text: its own name, then the reported value if it passes one
  // on, as in "onVideoStart 0". Code that reads the log depends on this exact wording.
  onAdEvent: (type: string) => tell(`onAdEvent ${type}`),
  onClosedCaptionEnabledChanged: (isOn: boolean) => tell(`onClosedCaptionEnabledChanged ${isOn}`),
  onDismissHero: () => tell('onDismissHero'),
  onDockHero: () => tell('onDockHero'),
  // Notes only that an error happened and drops any details.
  onError: () => tell('onError'),
  onFullscreenChanged: (isFull: boolean) => tell(`onFullscreenChanged ${isFull}`),
  onMutedChanged: (isMuted: boolean) => tell(`onMutedChanged ${isMuted}`),
  onPlayPauseStopButtonClick: (willPlay: boolean) => tell(`onPlayPauseStopButtonClick ${willPlay}`),
  onPresentHero: () => tell('onPresentHero'),
  onTrackError: ({ linkType }: { readonly linkType: string }) => tell(`onTrackError ${linkType}`),
  // Takes just the index out of the reported object, so the log stays readable as plain text.
  onVideoChange: ({ currentVideoIndex }: { readonly currentVideoIndex: number }) =>
    tell(`onVideoChange ${currentVideoIndex}`),
  onVideoStart: (index: number) => tell(`onVideoStart ${index}`),
  onVolumeChanged: (volume: number) => tell(`onVolumeChanged ${volume}`),
})

/** A video that the page's own buttons control. */
const LedVideo = () => {
  // Null while no player is mounted. The optional calls on the buttons then do nothing instead of
  // throwing.
  const video = useRef<VideoHandle>(null)
  // Autoplay is off, so the buttons decide when the video begins. The player is drawn inline,
  // which leaves them visible and within reach below it.
  return (
    <>
      <View style={styles.place}>
        <Video
          autoplay={false}
          displayMode={DISPLAY_MODE.INLINE_JS}
          playlist={HIGHLIGHTS}
          ref={video}
        />
      </View>
      <Button onPress={() => video.current?.resume()}>Go on</Button>
      <Button onPress={() => video.current?.pause()}>Wait</Button>
      <Button onPress={() => video.current?.seek(6)}>To the sixth second</Button>
      <Button onPress={() => video.current?.skip(true)}>The other one</Button>
    </>
  )
}

export const Videos = () => {
  // Takes the store itself rather than subscribing to it, so later changes to the state do not
  // render this page again.
  const { getState } = useStore<RootState>()
  // Chosen once, when the page mounts, so the stories keep their players while one is open.
  // Players without a picture or an ID are passed over. Fewer than two may remain, or none if the
  // store holds no players yet.
  const [players] = useState(() =>
    Object.values(getState().playerState.players ?? {})
      .filter(({ imageUrl, qorGlobalEntityId }) => imageUrl && qorGlobalEntityId)
      .slice(0, 2),
  )
  // Holds one name, so opening a sample removes the one that was open before. The empty string
  // matches no sample and means that all are closed.
  const [opened, setOpened] = useState('')
  // The last started story as playlist and index, so "0/1" is the second story of the first
  // player.
  const [started, setStarted] = useState('')
  // Counts presses that the row around a player receives, which shows whether a press inside the
  // player also reaches what lies beneath it.
  const [rowPresses, setRowPresses] = useState(0)
  // Grows for as long as the page is mounted and is not cleared between samples.
  const [told, setTold] = useState<readonly string[]>([])
  // Appends through an updater function, because a player can report several events before the
  // next render. With the array from the render, the later ones would overwrite the earlier.
  const host = listenTo((what) => setTold((last) => [...last, what]))

  // The values are functions, so a player is created only when its sample is open. The samples for
  // the controlled video and for audio ignore the close callback and stay until another one is
  // opened. The missing video stands first in its playlist with good ones after it. The players'
  // stories start at index 1 of playlist 0, so there is one to go back to and another player to go
  // on to.
  const samples: Readonly<Record<string, (close: Close) => ReactNode>> = {
    'Two videos': (close) => <Video onDismiss={close} playlist={HIGHLIGHTS} />,
    'A looping video': (close) => (
      <Video loop onDismiss={close} playlist={HIGHLIGHTS.slice(0, 1)} staging />
    ),
    'A missing video': (close) => (
      <Video onDismiss={close} playlist={[{ title: 'Gone', url: '/gone.webm' }, ...HIGHLIGHTS]} />
    ),
    'A video that is always full screen': (close) => (
      <Video lockedLandscape onDismiss={close} playlist={HIGHLIGHTS.slice(0, 1)} />
    ),
    'A video that reports its events': (close) => (
      <Video {...host} muted onDismiss={close} playlist={HIGHLIGHTS} volume={0.5} />
    ),
    'A video that its page controls': () => <LedVideo />,
    'Audio in a strip of the page': () => (
      <View style={styles.strip}>
        <Video
          displayMode={DISPLAY_MODE.INLINE_JS}
          playerType={PLAYER_TYPE.AUDIO_SMALL}
          playlist={HIGHLIGHTS}
        />
      </View>
    ),
    'Audio with a poster': () => (
      <View style={styles.place}>
        <Video
          displayMode={DISPLAY_MODE.INLINE_JS}
          playerType={PLAYER_TYPE.AUDIO_LARGE}
          playlist={HIGHLIGHTS}
        />
      </View>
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
    'Stories with replaced parts': (close) => (
      <VerticalVideo index={0} onDismiss={close} parts={OWN_PARTS} playlist={OWN_STORIES} />
    ),
  }
  // The open player is rendered inside the pressable row on purpose of the count: outside it,
  // presses could not pass from the player to the row. The three texts at the end expose the
  // page's state by test ID.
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
      <Text testID="told">{told.join(', ')}</Text>
      <Text testID="rowPresses">{rowPresses}</Text>
    </Page>
  )
}

/**
 * Inline players fill the box they are given, so the page sets it: a 16:9 place for video and the
 * large audio player, and a strip 64 high for the small one.
 */
const styles = StyleSheet.create({
  label: { color: COLORS.WHITE },
  place: { aspectRatio: 16 / 9, width: '100%' },
  strip: { height: 64, width: '100%' },
})
