import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { FeatureService } from '@/config/features/FeatureService'
import { useShown } from '@/loading/useShown'
import { keptView } from '@/store/keptView'
import { leagueNow } from '@/util/leagueTime'
import { PROGRAM_BOUNDARY_OPTIONS } from '@/video/broadcast'
import { heroes } from '@/video/hero/heroes'
import { getPlayingId } from '@/video/nowPlaying/getPlayingId'
import { NowPlayingStore } from '@/video/nowPlaying/NowPlayingStore'
import { getChannelChangerCards, isStarted } from '../cards/channelChanger'
import type { ChannelChangerCard } from '../channelChangerCard'
import type { ChannelSources } from '../channelSources'
import {
  type Choice,
  choiceOf,
  chooseByItself,
  chooseNext,
  findAsked,
  findChosen,
  findPlaying,
  isOver,
  isOverToo,
  streamsOf,
} from './channelChoice'

const isKeyEnabled = (feature: string) => FeatureService.shared.isKeyEnabled(feature)

interface Watching extends Pick<ChannelSources, 'configState' | 'liveVideoState' | 'qorState'> {
  /** The id requested by another screen or a link; `onAsked` is called when it has been handled. */
  readonly asked: string
  readonly onAsked: () => void
  readonly hasProvider: boolean
  readonly isReady: boolean
}

/** The channel changer's cards, the chosen card and stream, and the actions on them. */
export const useChannels = ({ asked, hasProvider, isReady, onAsked, ...slices }: Watching) => {
  const [getCards] = useState(() => keptView(getChannelChangerCards))
  const [lastChoice, choose] = useState<Choice>({})
  /** The card whose streams are listed to choose from. */
  const [openCardId, openCard] = useState<string>()
  /** The card whose player failed last, until something plays again. */
  const [failedCardId, setFailedCardId] = useState<string>()
  /** A new number creates a new player. */
  const [run, setRun] = useState(0)
  const { configState, liveVideoState, qorState } = slices
  const selectedCardId = lastChoice.cardId
  const now = leagueNow()
  const sources = { configState, isKeyEnabled, liveVideoState, now, qorState, selectedCardId }
  const cards = getCards(sources)
  const hasGone = selectedCardId !== undefined && !findChosen(cards, lastChoice).card
  // The next card is chosen during this render, so that the player doesn't close in between.
  const choice = hasGone ? chooseNext(cards, lastChoice, now) : lastChoice
  const chosen = findChosen(cards, choice)

  const beginAnew = () => setRun((last) => last + 1)
  const playByItself = () => choose(chooseByItself(cards, leagueNow()))
  const moveOn = () => choose(chooseNext(cards, choice, leagueNow()))
  useShown(hasGone, () => choose(choice), [selectedCardId])
  useShown(isReady && isOverToo(cards, choice, now), moveOn, [choice.cardId])
  // A stream that has failed won't come back once its game is over.
  const hasFailed = failedCardId !== undefined && failedCardId === choice.cardId
  useShown(isReady && hasFailed && isOver(chosen.card), moveOn, [choice.cardId])

  const chooseFirst = useEffectEvent(() => {
    const next =
      findAsked(cards, asked) ??
      (chosen.card ? choice : findPlaying(cards, getPlayingId())) ??
      chooseByItself(cards, leagueNow())
    // Closes a docked video.
    if (next.cardId) heroes.close()
    choose(next)
    if (asked) onAsked()
  })
  // `isReady` is also true after a failed load, but then there may be no cards.
  const occasion = isReady && cards.length > 0 && `${asked} ${hasProvider}`
  // The choice is made before the user sees the channels, so that the player is there at once.
  useLayoutEffect(() => {
    if (occasion) chooseFirst()
  }, [occasion])

  return {
    cards,
    chosen,
    openCard: cards.find(({ id }) => id === openCardId),
    run,

    /** Plays a card, or one of its streams. A game with several streams lists them first. */
    watch(card: ChannelChangerCard, streamId?: string) {
      if (!isStarted(card, leagueNow())) return
      const streams = streamsOf(card)
      if (!streamId && streams.length > 1) return openCard(card.id)
      const stream = streams.find(({ mcpObjectId }) => !streamId || mcpObjectId === streamId)
      // A press on the stopped stream restarts it.
      const isSame =
        card.id === chosen.card?.id && stream?.mcpObjectId === chosen.stream?.mcpObjectId
      if (isSame && !NowPlayingStore.getVideoState().playing) beginAnew()
      heroes.close()
      choose(choiceOf(card, stream?.mcpObjectId))
      openCard(undefined)
    },
    closePicker: () => openCard(undefined),

    onClose() {
      playByItself()
      beginAnew()
    },
    onError: () => setFailedCardId(choice.cardId),
    onVideoStart: () => setFailedCardId(undefined),
    onProgramBoundary(title: string) {
      if (title === PROGRAM_BOUNDARY_OPTIONS.ENDGAME_MEDIA_OBJECT.TITLE) moveOn()
    },
  }
}

export type Channels = ReturnType<typeof useChannels>
