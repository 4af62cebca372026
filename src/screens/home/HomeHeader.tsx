/*
 * Lays out what stands above the stories, in the order of the markup: news about joining, a
 * welcome or a note, the league cards, further sections and the stories' heading. It keeps no
 * state of its own; booleans derived from the props pick the parts.
 */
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

/**
 * Though drawn at the very top, this comes from the later module too. It is rendered only if there
 * is an application or an invitation.
 */
const JoiningNews = onDemand(
  () => import('./belowFirstView').then((module) => module.JoiningNews),
  () => null,
)

type Shown =
  'areLeaguesKnown' | 'cards' | 'isLiveDraftLobbyOpen' | 'isSignedIn' | 'joining' | 'registration'

/**
 * HomeList takes the same props except hasStories, which it works out from its own items.
 */
export interface HomeHeaderProps extends Pick<Home, Shown> {
  /** The leagues couldn't be loaded. */
  readonly haveFailed: boolean
  readonly hasStories: boolean
  /**
   * Called by the button of the failure message, and by HomeList when the user pulls the list
   * down.
   */
  readonly reload: () => void
  /** False while only the first view is drawn. */
  readonly showsAll: boolean
  /** A button that opens live video. Hidden if nothing is on air. */
  readonly WatchCallToAction: ComponentType<CallToActionProps>
}

/** The part of home above the news. */
export const HomeHeader = (props: HomeHeaderProps) => {
  const { areLeaguesKnown, cards, registration } = props
  const { applications, invitations } = props.joining
  // Autopicks count as well: a user with no league and one autopick has 0 + 1 > 0 and gets
  // MyLeagues, not the welcome.
  const hasCards = cards.leagues.length + cards.autopicks.length > 0
  // Not just the opposite of hasCards. While the leagues are unknown both can be false, so that
  // neither the welcome nor the closed note appears too early.
  const hasNone = areLeaguesKnown && !hasCards
  // Built once for two possible places: inside MyLeagues if there are cards, otherwise alone where
  // they would be. A signed-out user doesn't get it, even if haveFailed is true.
  const failure =
    props.isSignedIn && props.haveFailed ? (
      <LoadFailure onPress={props.reload} text="Couldn’t load leagues" />
    ) : null
  return (
    <>
      {applications.length + invitations.length > 0 ? <JoiningNews {...props.joining} /> : null}
      {hasNone && registration !== 'closed' ? (
        <Welcome isLiveDraftLobbyOpen={props.isLiveDraftLobbyOpen} />
      ) : null}
      <View style={[cardColumn, styles.sections]}>
        {hasCards ? <MyLeagues {...props}>{failure}</MyLeagues> : failure}
        {hasNone && registration === 'closed' ? <HomeNote>{CLOSED}</HomeNote> : null}
        {props.showsAll ? <MoreSections WatchCallToAction={props.WatchCallToAction} /> : null}
        {props.hasStories ? (
          <SectionHeader>
            <SectionHeaderTitle>{i18nService.t('homeScreen.trendingNow')}</SectionHeaderTitle>
          </SectionHeader>
        ) : null}
      </View>
    </>
  )
}

const styles = StyleSheet.create({ sections: { paddingTop: 8 } })
