/*
 * Lays out a week of a team from one prepared `view`, without reading the store itself. The
 * stories come first, then a notice if loading has failed, the starters with a banner, the spare
 * players and the free agents. Props that several sections need are gathered in two bundles, of
 * which the lineup's extends the one for cards. Loading and retrying stay with the parent, which
 * passes in the flags and the callback.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import { i18nService } from '@/i18n/i18nService'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { trackingValues } from '@/tracking/trackingValues'
import { AfterStories } from '../stories/AfterStories'
import { PlayerStories } from '../stories/PlayerStories'
import type { TeamRosterView } from '../teamRosterView'
import { LineupSection } from './LineupSection'
import { RosterBanner } from './RosterAds'
import { rosterColumn, shadedPanel } from './rosterLook'
import { TopFreeAgents } from './TopFreeAgents'

interface Props extends FocusProps, Pick<ComponentProps<typeof LineupSection>, 'onChange'> {
  /**
   * Adds a notice above the lineup but doesn't hide it, so a roster that the view already holds
   * stays visible after a failed reload.
   */
  readonly hasFailed: boolean
  /** Stories and free agents may still be loading. */
  readonly isLoading: boolean
  /**
   * Serves both the notice about the roster and the one about the free agents, so it has to load
   * both.
   */
  readonly onRetry: () => void
  readonly view: TeamRosterView
}

/**
 * Declared outside the component, so that `PlayerStories` gets the same object on each draw. The
 * cards use the `adConfig` of the view instead.
 */
const STORY_AD = { iuSection: 'video/team', title: 'landing' }

/** The team's lineup of a week, stories about the user's players, and the top free agents. */
export const TeamWeek = ({ hasFailed, isFocused, isLoading, onChange, onRetry, view }: Props) => {
  const { adConfig, analytics, hidePlayerRank, playerIds, selectedId } = view
  // The bench and the reserve share one panel, which is drawn if either has a place. With no bench
  // and two reserve places, both sections are still rendered, the bench with an empty list.
  const { bench, reserve, starters } = view.teamRosterPlayers
  const ofCards = { adConfig, analytics, hidePlayerRank, playerIds, selectedId }
  const { opponentView } = view.header
  // All three lineup sections get the same `players`, not just those of their own places. The list
  // also limits the loading flag of `AfterStories`: while it is empty, that flag is false even if
  // `isLoading` is true.
  const ofLineup = { ...ofCards, onChange, opponentView, players: view.teamRosterCarouselPlayers }
  return (
    <View style={styles.column}>
      <AfterStories isLoading={isLoading && ofLineup.players.length > 0}>
        <PlayerStories
          adConfig={STORY_AD}
          analytics={trackingValues.view.teamRosterLanding}
          includeShowNames={view.playerStoryShows}
          isFocused={isFocused}
          title="PLAYER UPDATES"
        />
        {hasFailed ? <LoadFailure onPress={onRetry} text="Couldn’t load the roster" /> : null}
        {view.hasRoster ? (
          <>
            <LineupSection
              {...ofLineup}
              places={starters}
              title={i18nService.t('rosterScreen.starters')}
            />
            <RosterBanner categoryId={adConfig.categoryId} />
          </>
        ) : null}
        <BelowFirstView>
          {view.hasRoster && (bench.length || reserve.length) ? (
            <View style={styles.spares}>
              <LineupSection
                {...ofLineup}
                places={bench}
                title={i18nService.t('rosterScreen.bench')}
              />
              <LineupSection
                {...ofLineup}
                places={reserve}
                title={i18nService.t('rosterScreen.reserve')}
              />
            </View>
          ) : null}
          {view.showTopFreeAgents ? (
            <TopFreeAgents
              {...ofCards}
              freeAgentIds={view.freeAgentIds}
              isLoading={isLoading}
              onRetry={onRetry}
            />
          ) : null}
        </BelowFirstView>
      </AfterStories>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { ...rosterColumn, padding: 8 },
  spares: { ...shadedPanel, paddingBottom: 8, paddingHorizontal: 8 },
})
