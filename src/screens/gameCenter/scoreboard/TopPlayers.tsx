/*
 * Draws a position filter and a row of player cards for one week of a league. The parent owns the
 * selected position: a press goes out through onPositionChange and returns as the position prop,
 * which picks the group to show. Each slot of that group becomes a card, either with a player
 * whose profile opens on a press or as an empty place with its rank.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderRight } from '@/components/card/SectionHeaderRight'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { FilterCarousel } from '@/components/filterCarousel/FilterCarousel'
import { TopPlayerCard } from '@/components/player/TopPlayerCard'
import { Analytics } from '@/config/analytics/Analytics'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { trackingValues } from '@/tracking/trackingValues'
import { CardRow } from './CardRow'
import type { ScoreboardView, TopPlayersOfPosition } from './scoreboardView'

interface Props extends Pick<ScoreboardView, 'adConfig' | 'pageView' | 'topPlayers'> {
  readonly onPositionChange: (position: string) => void
  readonly position: string
}

type Slot = TopPlayersOfPosition['slots'][number]

/**
 * The player's id keeps a card with its player when the ranks change. Empty slots have no id, so
 * the rank tells them apart, as in "empty 4" and "empty 5".
 */
const keyOf = ({ best, rank }: Slot) => best?.player.playerId ?? `empty ${rank}`

/** The week's best players of the selected position. */
export const TopPlayers = memo((props: Props) => {
  const { adConfig, onPositionChange, pageView, position, topPlayers } = props
  // This league may not have the selected position.
  const shown = topPlayers.find((players) => players.position === position) ?? topPlayers[0]
  // Without any positions even the fallback is undefined, and the whole section is left out.
  if (!shown) return null

  const onPositionPress = (linkName: string) => {
    // Compares with the group on show, not with the position prop, since the two differ after the
    // fallback. A press on the highlighted option is then neither tracked nor passed on.
    if (linkName === shown.position) return
    Analytics.shared.trackAction({ ...trackingValues.action.scoreboardFilterButton, linkName })
    onPositionChange(linkName)
  }
  const { categoryId, title } = adConfig
  return (
    <View style={styles.section}>
      <SectionHeader paddingHorizontal={8}>
        <SectionHeaderTitle>Top Players</SectionHeaderTitle>
        <SectionHeaderRight>
          <Bling
            adUnitId="/scoreboard"
            customTargeting={{ categoryId, slot: 'topplayer', title }}
            spon2
          />
        </SectionHeaderRight>
      </SectionHeader>
      <FilterCarousel
        onOptionPress={onPositionPress}
        options={topPlayers.map(({ position: label }) => ({ label, value: label }))}
        paddingHorizontal={8}
        selectedOption={shown.position}
      />
      <CardRow
        cardWidth={120}
        data={shown.slots}
        keyOf={keyOf}
        renderCard={(slot) => (
          <TopPlayer {...slot} adConfig={adConfig} pageView={pageView} players={shown.players} />
        )}
      />
    </View>
  )
})

type CardProps = Slot & Pick<Props, 'adConfig' | 'pageView'> & Pick<TopPlayersOfPosition, 'players'>

const TopPlayer = memo(({ adConfig, best, pageView, players, rank }: CardProps) => {
  if (!best) return <TopPlayerCard empty rank={rank} />
  /** Opens the player's profile, in a carousel with the others in this position. */
  const open = () =>
    openPlayerProfile({
      focusedPlayer: best.player.playerId,
      fromAnalytics: trackingValues.view.gameCenterScoreboard,
      players,
    })
  return (
    <TopPlayerCard {...best} adConfig={adConfig} analytics={pageView} onPress={open} rank={rank} />
  )
})

const styles = StyleSheet.create({ section: { gap: 8 } })
