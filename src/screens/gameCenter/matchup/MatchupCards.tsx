import type { Animated } from 'react-native'
import { Carousel } from '@/components/carousel/Carousel'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import { PinnedCard } from '@/platform/views/pinnedCard'
import { useCardMotion } from './cardMotion'
import { MatchupCard } from './MatchupCard'
import type { MatchupView } from './matchupView'

/** Height of a playoff matchup's title, which scrolls away. */
const TITLE_HEIGHT = 48

const keyOf = ({ matchupId }: VuzazadMatchup) => matchupId

type OfCards = 'adConfig' | 'hasProgress' | 'hasRecaps' | 'id' | 'isInPlayoffs' | 'matchups'

interface Props extends Pick<MatchupView, OfCards> {
  /** Changes with the first matchup. The carousel then starts at its first page again. */
  readonly first: string
  /** Height of the content above the cards. */
  readonly heightAbove: Animated.Value
  readonly isMatchupOnly: boolean
  readonly onToggleWeekResults: (areOpen: boolean) => void
  readonly onTurn: (index: number) => void
  /** How far the page has scrolled. */
  readonly scrollOffset: Animated.Value
  readonly shownId: string
  readonly weekResultsOpen: boolean
}

/** The week's matchups to swipe through. The shown card stays at the top of the scrolling page. */
export const MatchupCards = ({ first, matchups, onTurn, shownId, ...props }: Props) => {
  const { adConfig, id } = props
  const head = props.isInPlayoffs ? TITLE_HEIGHT : 0
  const motion = useCardMotion(shownId, head, props)
  return (
    <PinnedCard head={head} path={motion.path} shift={motion.shift}>
      <Carousel
        accessibilityLabel="Matchups"
        data={matchups}
        key={first}
        keyExtractor={keyOf}
        onSwipe={({ index }) => onTurn(index)}
        renderItem={({ index, item }) => {
          const card = (
            <MatchupCard
              adCategoryId={adConfig.categoryId}
              collapseAnimation={motion.collapsed}
              expandAnimation={motion.expanded}
              id={id}
              matchup={item}
              matchupRecap={props.hasRecaps}
              onCollapseDistanceChange={motion.noteDistance}
              onToggleWeekResults={props.onToggleWeekResults}
              progress={props.hasProgress}
              weekResultsOpen={props.weekResultsOpen}
            />
          )
          return index === 0 ? card : <BelowFirstView>{card}</BelowFirstView>
        }}
        scrollEnabled={!props.isMatchupOnly}
      />
    </PinnedCard>
  )
}
