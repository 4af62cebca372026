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
  /** Keeps space for the games while they load. */
  readonly isLoading: boolean
  /** The visitor's id for the analytics of QOR's website. */
  readonly marketingCloudId: string
}

/** Adds the visitor's id and the app's version to the address of a game's page. */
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

/** Includes the space for shadows. */
const CARDS_HEIGHT = 106

const keyOf = ({ gameId }: ScheduleGame) => gameId

/** The real league's games of the week. A tap opens the game's page, if it has one. */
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
