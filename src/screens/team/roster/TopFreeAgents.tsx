/*
 * Shows a section of free agents, with a card for each one and a button that leads to all players.
 * The connector turns the ids from the parent into `players` for the cards and `profiles` for the
 * screen that a press opens. The body depends on `players`: without a list there is a loading sign
 * or a failure notice, an empty list gives a sentence, and a filled one gives cards. The heading
 * and the button are there in each case.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { RowButtons } from '@/components/button/RowButtons'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderRight } from '@/components/card/SectionHeaderRight'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { MyTeamPlayerCard } from '../playerCards/MyTeamPlayerCard'
import type { MyTeamPlayerCardProps } from '../playerCards/playerCardState'
import type { TeamRosterView } from '../teamRosterView'
import { createFreeAgentsView, type OfFreeAgents } from './freeAgentsView'
import { FreeAgentsSponsor } from './RosterAds'
import { shadedPanel } from './rosterLook'

interface CardProps
  extends Pick<TeamRosterView, 'adConfig' | 'analytics' | 'hidePlayerRank' | 'playerIds'> {}

/**
 * `createFreeAgentsView` is a factory: react-redux calls it once for each mounted section and then
 * uses the function that it returned, so sections don't share a kept view. The empty object keeps
 * `dispatch` out of the props.
 */
const connector = connect(createFreeAgentsView, {})

interface Props extends CardProps, ConnectedProps<typeof connector>, OfFreeAgents {
  /**
   * Matters only while there is no list. Cards that are already there stay during a reload.
   */
  readonly isLoading: boolean
  readonly onRetry: () => void
}

/**
 * Redraws only if one of its props changes. `profiles` is among them, so a new array of profiles
 * redraws all cards, even if a card's own player is the same.
 */
const FreeAgentCard = memo(
  ({
    basePlayerProps,
    profiles: players,
    ...card
  }: CardProps & Pick<Props, 'profiles'> & { readonly basePlayerProps: MyTeamPlayerCardProps }) => {
    const { analytics } = card
    // Without a player there is no profile to open, so the card then gets no press handler.
    const playerId = basePlayerProps.player?.playerId
    return (
      <MyTeamPlayerCard
        adConfig={card.adConfig}
        analytics={analytics}
        basePlayerProps={basePlayerProps}
        freeAgent
        fromScreen={SCREENS.TEAM.KEY}
        hidePlayerRank={card.hidePlayerRank}
        onCardPress={
          playerId
            ? () =>
                openPlayerProfile({ focusedPlayer: playerId, fromAnalytics: analytics, players })
            : undefined
        }
        playerIds={card.playerIds}
      />
    )
  },
)

const openPlayers = () => debouncedNavigate(NAVIGATORS.PLAYERS)

const BaseTopFreeAgents = (props: Props) => {
  const { adConfig, analytics, hidePlayerRank, playerIds, players, profiles } = props
  // Leaves out `isLoading` and `onRetry`, so that a change in loading alone doesn't redraw the
  // cards. The bundle is a new object on each draw, but it is spread, and `memo` compares the
  // single values.
  const ofCards = { adConfig, analytics, hidePlayerRank, playerIds, profiles }
  return (
    <View style={styles.section}>
      <Heading categoryId={adConfig.categoryId} />
      {players ? null : <Missing isLoading={props.isLoading} onRetry={props.onRetry} />}
      <RowButtons order={players?.map(({ playerId }) => playerId) ?? []}>
        {players?.map(({ basePlayerProps, playerId }) => (
          <FreeAgentCard {...ofCards} basePlayerProps={basePlayerProps} key={playerId} />
        ))}
      </RowButtons>
      {players?.length === 0 ? (
        <Text style={styles.none}>
          There are currently no free agents available. Check back once the waiver period ends.
        </Text>
      ) : null}
      <AllPlayers />
    </View>
  )
}

/**
 * The smaller parts below are constants that are declared after their use above. That works
 * because the component first runs when it is drawn, after the whole module has been evaluated.
 */
export const TopFreeAgents = connector(BaseTopFreeAgents)

/**
 * Drawn only without a list, so no list and no loading together count as a failure.
 */
const Missing = ({ isLoading, onRetry }: Pick<Props, 'isLoading' | 'onRetry'>) =>
  isLoading ? (
    <LoadingFooter loading />
  ) : (
    <LoadFailure onPress={onRetry} text="Couldn’t load free agents" />
  )

/**
 * Takes the id and not the whole `adConfig`, so that `memo` compares a string and a new config
 * object with the same id causes no redraw.
 */
const Heading = memo(({ categoryId }: { readonly categoryId: string }) => (
  <SectionHeader>
    <SectionHeaderSubhead>Top Free Agents</SectionHeaderSubhead>
    <SectionHeaderRight>
      <FreeAgentsSponsor categoryId={categoryId} />
    </SectionHeaderRight>
  </SectionHeader>
))

const AllPlayers = memo(() => (
  <Button accessibilityLabel="View All Players" onPress={openPlayers} text>
    VIEW ALL PLAYERS
  </Button>
))

const styles = StyleSheet.create({
  section: { gap: 8, paddingTop: 16 },
  none: { ...LETTERING.text, ...shadedPanel, padding: 16, textAlign: 'center' },
})
