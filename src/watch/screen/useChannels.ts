import { useState } from 'react'
import { FeatureService } from '@/config/features/FeatureService'
import { useShown } from '@/navigation/useShown'
import { keptView } from '@/store/keptView'
import { PROGRAM_BOUNDARY_OPTIONS } from '@/video/broadcast'
import { heroes } from '@/video/hero/heroes'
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
  isOver,
  isOverToo,
  streamsOf,
} from './channelChoice'

const isKeyEnabled = (feature: string) => FeatureService.shared.isKeyEnabled(feature)

interface Watching extends Pick<ChannelSources, 'configState' | 'liveVideoState' | 'qorState'> {
  /** What another screen or a link wants to be shown, and whom to tell that it has been. */
  readonly asked: string
  readonly onAsked: () => void
  readonly hasProvider: boolean
  readonly isReady: boolean
}

/** The cards of the channel changer, and what of them is watched. */
export const useChannels = ({ asked, hasProvider, isReady, onAsked, ...slices }: Watching) => {
  const [getCards] = useState(() => keptView(getChannelChangerCards))
  const [lastChoice, choose] = useState<Choice>({})
  /** The card whose streams are shown to pick from. */
  const [openCardId, openCard] = useState<string>()
  /** The last one whose player has given up, until something plays again. */
  const [failedCardId, setFailedCardId] = useState<string>()
  /** Counts the players: a new one begins anew. */
  const [run, setRun] = useState(0)
  const { configState, liveVideoState, qorState } = slices
  const selectedCardId = lastChoice.cardId
  // Whatever is loaded draws the screen again, and so the clock is read with every poll.
  const now = Date.now()
  const sources = { configState, isKeyEnabled, liveVideoState, now, qorState, selectedCardId }
  const cards = getCards(sources)
  const hasGone = selectedCardId !== undefined && !findChosen(cards, lastChoice).card
  // At once, or the picture would go with its card.
  const choice = hasGone ? chooseNext(cards, lastChoice, now) : lastChoice
  const chosen = findChosen(cards, choice)

  const beginAnew = () => setRun((last) => last + 1)
  const playByItself = () => choose(chooseByItself(cards, Date.now()))
  const moveOn = () => choose(chooseNext(cards, choice, Date.now()))
  useShown(hasGone, () => choose(choice), [selectedCardId])
  useShown(isReady && isOverToo(cards, choice, now), moveOn, [choice.cardId])
  // Whoever comes back long after the end of a game finds its stream gone.
  const hasFailed = failedCardId !== undefined && failedCardId === choice.cardId
  useShown(isReady && hasFailed && isOver(chosen.card), moveOn, [choice.cardId])

  // Without cards there is nothing to find yet: their load may have failed.
  useShown(isReady && cards.length > 0, () => {
    const next =
      findAsked(cards, asked) ?? (chosen.card ? choice : chooseByItself(cards, Date.now()))
    // A video that plays on in a corner makes way.
    if (next.cardId) heroes.close()
    choose(next)
    if (asked) onAsked()
  }, [asked, hasProvider])

  return {
    cards,
    chosen,
    openCard: cards.find(({ id }) => id === openCardId),
    run,

    /** Plays a card, or the stream that is named; a game with several shows them first. */
    watch(card: ChannelChangerCard, streamId?: string) {
      if (!isStarted(card, Date.now())) return
      const streams = streamsOf(card)
      if (!streamId && streams.length > 1) return openCard(card.id)
      const stream = streams.find(({ mcpObjectId }) => !streamId || mcpObjectId === streamId)
      // Who presses what he is watching wants it to go on.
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
