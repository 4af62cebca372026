/*
 * Draws a gallery page of video players. A button stores a key of SAMPLES in state, and the
 * matching props open one covering player until it is dismissed. Below the buttons, one small
 * player per film sits in the page, and the index of the last one to start decides which is
 * active. A horizontal playlist and two indicator bars follow; the playlist keeps a selection of
 * its own, so picking a video there changes no player.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { serverOrigin } from '@/platform/network/server'
import type { PictureSize } from '@/video/cards/cardLayouts'
import { HeroPlaylist } from '@/video/playlist/HeroPlaylist'
import { Video, type VideoProps } from '@/video/Video'
import { VerticalVideoPlaylistIndicator } from '@/video/vertical/VerticalVideoPlaylistIndicator'
import { Page, Specimen } from '../Page'

const KICK = { url: '/videos/files/highlight-1.webm', title: 'A kick from 52 yards' }
const CATCH = { url: '/videos/files/highlight-2.webm', title: 'Every catch of the week' }
const GONE = { url: '/gone.webm', title: 'A tape that is gone' }
/**
 * Positions in this array matter: DRAWN picks its colours by index, and the independent players
 * compare their index with the heard state. A third film would need a third colour there and a new
 * count in the specimen names. Titles double as React keys, so they must differ.
 */
const FILMS = [KICK, CATCH]

/** Videos for which this page draws the pictures in the playlist. */
const DRAWN = FILMS.map((film, index) => ({
  ...film,
  renderThumbnailComponent: (color: string, size: PictureSize) => (
    <View style={[size, { backgroundColor: color }]} />
  ),
  renderThumbnailData: [COLORS.JADE, COLORS.TRINIDAD][index],
}))

/** Video players that cover the app, some with content from this page. */
const SAMPLES: Readonly<Record<string, VideoProps>> = {
  'Only audio': { audio: true, playlist: FILMS },
  'Only audio, live': { audio: true, live: true, playlist: [KICK] },
  'A broken video between two others': { playlist: [KICK, GONE, CATCH] },
  'A broken video alone': { playlist: [GONE] },
  'In the open player': { playlist: [CATCH], shouldUpdateOverlay: false },
  'With the page’s own list': {
    playlist: FILMS,
    // The index given to onPress counts in FILMS, the same array as this sample's playlist, so the
    // button at index 1 stands for CATCH.
    renderCustomContent: ({ onPress, videoState: { videoData } }) => (
      <View style={styles.own}>
        <Text style={styles.words}>{`Now: ${videoData?.currentVideoIndex}`}</Text>
        {FILMS.map(({ title }, index) => (
          <Button key={title} onPress={() => onPress(index)}>
            {title}
          </Button>
        ))}
      </View>
    ),
    renderCustomDockedContent: ({ videoState: { duration } }) => (
      <Text style={styles.words}>{`A video of ${duration} seconds`}</Text>
    ),
  },
  'With the page’s pictures in the list': { playlist: DRAWN },
  'With the page’s picture': {
    playlist: FILMS,
    renderCustomTopHeroContent: () => <View style={styles.picture} />,
  },
}

/** Videos for a horizontal playlist. */
const LISTED = [...FILMS, ...FILMS].map((film, index) => ({
  ...film,
  category: 'Highlights',
  durationSecs: 24,
  id: String(index),
  imageSrc: `${serverOrigin()}/content/static/img/vuzazad/app/2.0/backgrounds/stadium.png`,
}))

/**
 * The time stands halfway, at 12 of 24 seconds. Both bars spread this object, so they differ in
 * the animated flag alone.
 */
const STORIES = { count: 5, currentTime: 12, duration: 24, index: 2 }

export const Heroes = () => {
  const [opened, setOpened] = useState('')
  // One index serves both players, so at most one has isActive set. Starting the second sets this
  // to 1 and makes the first inactive.
  const [heard, setHeard] = useState(0)
  const [listed, setListed] = useState(1)
  // A value that is no key of SAMPLES gives undefined, and no covering player is mounted. In the
  // player, onDismiss comes after the spread, so the page's handler wins over one in the sample.
  const sample = SAMPLES[opened]
  return (
    <Page>
      {Object.keys(SAMPLES).map((name) => (
        <Specimen key={name} name={name}>
          <Button onPress={() => setOpened(name)}>{name}</Button>
        </Specimen>
      ))}
      {sample ? <Video {...sample} onDismiss={() => setOpened('')} /> : null}
      {FILMS.map((film, index) => (
        <Specimen key={film.title} name={`Independent player ${index + 1} of two`}>
          <View style={styles.player}>
            <Video
              autoplay={false}
              displayMode="inline with JS rotation"
              enableMultipleInstancesSupport
              isActive={heard === index}
              onVideoStart={() => setHeard(index)}
              playlist={[film]}
            />
          </View>
        </Specimen>
      ))}
      <Specimen name="A horizontal playlist">
        <View style={styles.row}>
          <HeroPlaylist
            currentVideoIndex={listed}
            isColumnView
            onItemPress={setListed}
            playlist={LISTED}
            showPlaylist
          />
        </View>
      </Specimen>
      {[false, true].map((animated) => (
        <Specimen dark key={String(animated)} name={animated ? 'Animated bars' : 'Plain bars'}>
          <VerticalVideoPlaylistIndicator {...STORIES} animated={animated} />
        </Specimen>
      ))}
    </Page>
  )
}

const styles = StyleSheet.create({
  own: { gap: 16, padding: 16 },
  picture: { backgroundColor: COLORS.JADE, flex: 1 },
  player: { aspectRatio: 16 / 9 },
  row: { height: 200 },
  words: { color: COLORS.WHITE },
})
