import { StyleSheet, View } from 'react-native'
import { cardColumn } from '@/components/card/cardColumn'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { onDemand } from '@/components/onDemand/onDemand'
import { i18nService } from '@/i18n/i18nService'
import type { Home } from './getHome'
import { HomeNote } from './HomeNote'
import { MyLeagues } from './myLeagues/MyLeagues'
import { Welcome } from './Welcome'

const CLOSED = 'Registration for QOR Razedod is currently closed. See you next season!'

/** They begin below the first view. */
const MoreSections = onDemand(
  () => import('./belowFirstView').then((module) => module.MoreSections),
  () => null,
)

interface Props {
  readonly home: Home
  /** Without it there is only what the first view shows. */
  readonly isWhole: boolean
  /** Counts how often the user has come to home. */
  readonly visit: number
}

/** What stands above the stories of the day. */
export const HomeHeader = ({ home, isWhole, visit }: Props) => {
  const { cards, contentItems, registration } = home
  const hasCards = cards.leagues.length + cards.autopicks.length > 0
  return (
    <>
      {hasCards || registration === 'closed' ? null : (
        <Welcome isLiveDraftLobbyOpen={home.isLiveDraftLobbyOpen} />
      )}
      <View style={[cardColumn, styles.sections]}>
        {hasCards ? <MyLeagues {...home} /> : null}
        {!hasCards && registration === 'closed' ? <HomeNote>{CLOSED}</HomeNote> : null}
        {isWhole ? <MoreSections home={home} visit={visit} /> : null}
        {isWhole && contentItems.length ? (
          <SectionHeader>
            <SectionHeaderTitle>{i18nService.t('homeScreen.trendingNow')}</SectionHeaderTitle>
          </SectionHeader>
        ) : null}
      </View>
    </>
  )
}

const styles = StyleSheet.create({ sections: { paddingTop: 8 } })
