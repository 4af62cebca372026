/*
 * Plays two samples with server-side ads, a film and a live game, each behind a button. Opening
 * the page requests the live streams; the first game on air becomes the live sample, and a channel
 * stands in when there is none. Pressing a button turns video ads on in the store and then mounts
 * the player, which dismissing removes again.
 */
import { useEffect, useMemo, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '@/components/button/Button'
import type { LiveStream } from '@/domain/liveVideo/types'
import { updateVideoAds } from '@/store/debugActions'
import type { AppDispatch, RootState } from '@/store/types'
import { Video, type VideoProps } from '@/video/Video'
import { getLiveStreamData } from '@/watch/catalogue/getLiveStreamData'
import { Page, Specimen } from '../Page'

const FILM = { mcpID: 'opening-night', title: 'Opening night, shown again' }

const CHANNEL = { mcpID: 'qordc01', title: 'The league’s own channel' }

/**
 * The start counts as on air and the end does not: a game from 13:00 to 16:00 is off at 16:00
 * sharp. A time that cannot be parsed gives NaN, for which both comparisons fail, so such a game
 * is never chosen.
 */
const isGameOnAir = ({ contentType, endTime = '', startTime = '' }: LiveStream) =>
  contentType === 'GAME' && Date.parse(startTime) <= Date.now() && Date.now() < Date.parse(endTime)

const findGame = (streams: readonly LiveStream[] = []) => {
  const game = streams.find(isGameOnAir)
  // Copies the playback ID to mcpID, the field by which the film and the channel are identified
  // too.
  return game ? { ...game, mcpID: game.mcpPlaybackId } : CHANNEL
}

/** Streams that contain their ads. */
export const StitchedStreams = () => {
  const dispatch = useDispatch<AppDispatch>()
  const streams = useSelector(({ liveVideoState }: RootState) => liveVideoState.liveStreams)
  // Chosen again only when the streams in the store change, so another render does not swap the
  // game during playback.
  const game = useMemo(() => findGame(streams), [streams])
  // Holds the name of one sample at most, so opening the second unmounts the first.
  const [opened, setOpened] = useState('')
  useEffect(() => {
    dispatch(getLiveStreamData())
  }, [dispatch])

  const samples: Readonly<Record<string, Partial<VideoProps> & Pick<VideoProps, 'playlist'>>> = {
    'A video with ads': { playlist: [FILM] },
    'A game with ads': { live: true, playlist: [game], showLivePreroll: true },
  }
  const open = (name: string) => {
    // Dispatched before the state changes, so the player mounts after the ads setting has been
    // sent to the store.
    dispatch(updateVideoAds(true))
    setOpened(name)
  }
  return (
    <Page>
      {Object.entries(samples).map(([name, stream]) => (
        <Specimen key={name} name={name}>
          <Button onPress={() => open(name)}>{name}</Button>
          {opened === name ? (
            <Video
              adConfig={{ iuSection: 'video/gallery' }}
              adFrequency={1}
              enableServersidePreroll
              onDismiss={() => setOpened('')}
              {...stream}
            />
          ) : null}
        </Specimen>
      ))}
    </Page>
  )
}
