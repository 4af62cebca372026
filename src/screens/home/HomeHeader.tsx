import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { cardColumn } from '@/components/card/cardColumn'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { onDemand } from '@/components/onDemand/onDemand'
import { i18nService } from '@/i18n/i18nService'
import type { CallToActionProps } from '@/watch/callToAction/WatchLiveCallToAction'
import type { Home } from './getHome'
import { HomeNote } from './HomeNote'
import { MyLeagues } from './myLeagues/MyLeagues'
import { Welcome } from './Welcome'

const CLOSED = 'Registration for QOR Razedod is currently closed. See you next season!'

/** Loads later, since these sections are below the first view. */
const MoreSections = onDemand(
  () => import('./belowFirstView').then((module) => module.MoreSections),
  () => null,
)

interface Props {
  readonly hasStories: boolean
  readonly home: Home
  readonly leagues: {
    readonly haveFailed: boolean
    readonly reload: () => void
    /** A new number reloads the sections below. At 0, only the first view is drawn. */
    readonly round: number
  }
  /** A button that opens live video. Hidden if nothing is on air. */
  readonly WatchCallToAction: ComponentType<CallToActionProps>
}

/** The part of home above the news. */
export const HomeHeader = ({ hasStories, home, leagues, WatchCallToAction }: Props) => {
  const { areLeaguesKnown, cards, isSignedIn, registration } = home
  const hasCards = cards.leagues.length + cards.autopicks.length > 0
  const hasNone = areLeaguesKnown && !hasCards
  const failure =
    isSignedIn && leagues.haveFailed ? (
      <LoadFailure onPress={leagues.reload} text="Couldn’t load leagues" />
    ) : null
  return (
    <>
      {hasNone && registration !== 'closed' ? (
        <Welcome isLiveDraftLobbyOpen={home.isLiveDraftLobbyOpen} />
      ) : null}
      <View style={[cardColumn, styles.sections]}>
        {hasCards ? <MyLeagues {...home}>{failure}</MyLeagues> : failure}
        {hasNone && registration === 'closed' ? <HomeNote>{CLOSED}</HomeNote> : null}
        {leagues.round ? (
          <MoreSections round={leagues.round} WatchCallToAction={WatchCallToAction} />
        ) : null}
        {hasStories ? (
          <SectionHeader>
            <SectionHeaderTitle>{i18nService.t('homeScreen.trendingNow')}</SectionHeaderTitle>
          </SectionHeader>
        ) : null}
      </View>
    </>
  )
}

const styles = StyleSheet.create({ sections: { paddingTop: 8 } })
