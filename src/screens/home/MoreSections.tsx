/*
 * Stacks home's further sections and settles which of them appear. The connector boils the store
 * down to flags, ids and data, and the base component turns these into sections in a fixed order.
 * Mock drafts, perks and other games each hang on a condition here, while the remaining sections
 * are rendered regardless.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { areGamesOffered } from '@/components/freeToPlay/games'
import { MockDraftCard } from '@/components/mockDraftCard/MockDraftCard'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_DRAFT_ALLOW_MOCK } from '@/config/features/features'
import { isMockDraftLobbyOpen } from '@/domain/game/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { arePerksOffered } from '@/navigation/perks'
import type { RootState } from '@/store/types'
import { EmployeeTournament } from './EmployeeTournament'
import { HomeCallToAction } from './HomeCallToAction'
import { OTHER_GAMES } from './laterLoads'
import { BettingWidget } from './promotions/BettingWidget'
import { FreeToPlayCarousel } from './promotions/FreeToPlayCarousel'
import { PerksCard } from './promotions/PerksCard'
import { onMockDraftButtonPress } from './sectionPresses'

/**
 * The mock draft flag comes from FeatureService, not from the store, so a change to it is noticed
 * when the selector next runs, after a store update. otherGames stays undefined until its list is
 * in the store, and userId falls back to an empty string without a qor profile.
 */
const connector = connect(
  ({ configState, contentState, debugState, gameState, userState }: RootState) => ({
    environment: debugState.environment,
    hasMockDrafts: FeatureService.shared.isKeyEnabled(FEATURE_DRAFT_ALLOW_MOCK),
    hasPerks: arePerksOffered(configState),
    isLobbyOpen: isMockDraftLobbyOpen(gameState),
    otherGames: contentState.mixed[OTHER_GAMES]?.data,
    placement: getBootstrapByKey({ configState, key: 'vedova.home.placement' }),
    userId: userState.qor?.gigyaUID ?? '',
  }),
)

interface Props extends ConnectedProps<typeof connector> {
  /**
   * The type is borrowed from HomeCallToAction, which receives the component unchanged, so the two
   * can't drift apart.
   */
  readonly WatchCallToAction: ComponentProps<typeof HomeCallToAction>['CallToAction']
}

/** The sections between the leagues and the news, such as mock drafts, prizes and other games. */
const BaseMoreSections = (props: Props) => {
  // Texts are looked up while rendering, and connect skips a render when no prop has changed, so a
  // new language needs its own trigger.
  useLanguage()
  const { environment, isLobbyOpen, otherGames, userId } = props
  // Completes a translation key: an open lobby gives "homeScreen.mockDraftLobbyDescription", a
  // closed one "homeScreen.mockDraftLobbyClosedMessage". The closed card stays visible, with its
  // button disabled.
  const lobbyText = isLobbyOpen ? 'Description' : 'ClosedMessage'
  // The ternary around the other games also catches an empty list: a bare length of 0 would be
  // rendered as text outside a Text, which React Native rejects.
  return (
    <View style={styles.sections}>
      <HomeCallToAction CallToAction={props.WatchCallToAction} />
      <EmployeeTournament />
      {props.hasMockDrafts ? (
        <MockDraftCard
          buttonText="MOCK DRAFTS"
          cardHeadline={i18nService.t('homeScreen.mockDraftLobby')}
          cardText={i18nService.t(`homeScreen.mockDraftLobby${lobbyText}`)}
          disabled={!isLobbyOpen}
          onButtonPress={onMockDraftButtonPress}
        />
      ) : null}
      <BettingWidget isStage={environment !== 'production'} placement={props.placement} />
      {props.hasPerks ? <PerksCard /> : null}
      {otherGames?.length && areGamesOffered(environment) ? (
        <View>
          <SectionHeader>
            <SectionHeaderTitle>More ways to play</SectionHeaderTitle>
          </SectionHeader>
          <FreeToPlayCarousel data={otherGames} environment={environment} userId={userId} />
        </View>
      ) : null}
    </View>
  )
}

export const MoreSections = connector(BaseMoreSections)

const styles = StyleSheet.create({ sections: { gap: 16, paddingTop: 16 } })
