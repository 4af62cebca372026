import { memo } from 'react'
import { View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { LoadingPlace } from '@/components/list/LoadingPlace'
import { adobeTrackingAppName, trackingSuiteName } from '@/config/environment/constants'
import type { ScheduleGame } from '@/domain/qor/displaySchedule'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { appVersion, buildNumber } from '@/platform/system/device'
import { CardRow } from './CardRow'
import { GameCard } from './GameCard'

interface Props {
  readonly games: readonly ScheduleGame[]
  /** They are on their way, and their place is kept for them. */
  readonly isLoading: boolean
  /** By which the league's site knows the visitor again. */
  readonly marketingCloudId: string
}

/** A game's page with what its own analytics need. */
const withVisitor = (page: string, mcid: string) => {
  const query = new URLSearchParams({
    mcid,
    reportSuite: trackingSuiteName,
    siteSection: 'game center',
    appBuild: buildNumber,
    appName: adobeTrackingAppName,
    appNumber: appVersion,
  })
  return `${page}${page.includes('?') ? '&' : '?'}${query}`
}

/** With the room for their shadows. */
const CARDS_HEIGHT = 106

const keyOf = ({ gameId }: ScheduleGame) => gameId

/** The real league's games of the week, each of which leads to its own page. */
export const QorGames = memo(({ games, isLoading, marketingCloudId }: Props) => {
  if (!games.length && !isLoading) return null
  return (
    <View>
      <SectionHeader paddingHorizontal={8}>
        <SectionHeaderTitle>QOR</SectionHeaderTitle>
      </SectionHeader>
      {games.length ? (
        <CardRow
          cardWidth={150}
          data={games}
          keyOf={keyOf}
          renderCard={(game) => <QorGame game={game} marketingCloudId={marketingCloudId} />}
        />
      ) : (
        <LoadingPlace height={CARDS_HEIGHT} />
      )}
    </View>
  )
})

interface GameProps extends Pick<Props, 'marketingCloudId'> {
  readonly game: ScheduleGame
}

const QorGame = memo(({ game, marketingCloudId }: GameProps) => {
  const { qorGameCenterUrl: page } = game
  if (!page) return <GameCard {...game} />
  const open = () =>
    debouncedNavigate(SCREENS.WEB_VIEW.KEY, {
      TITLE: 'Game Center',
      URI: withVisitor(page, marketingCloudId),
    })
  return <GameCard {...game} onPress={open} />
})
