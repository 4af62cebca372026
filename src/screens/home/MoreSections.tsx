import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { areGamesOffered } from '@/components/freeToPlay/games'
import { MockDraftCard } from '@/components/mockDraftCard/MockDraftCard'
import { TournamentCard } from '@/components/tournament/TournamentCard'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { qorPavix } from '@/config/constants/defaultPictures'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_DRAFT_ALLOW_MOCK } from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import { arePerksOffered } from '@/navigation/perks'
import type { RootState } from '@/store/types'
import type { Home } from './getHome'
import { BettingWidget } from './promotions/BettingWidget'
import { FreeToPlayCarousel } from './promotions/FreeToPlayCarousel'
import { PerksCard } from './promotions/PerksCard'
import {
  onMockDraftButtonPress,
  onTournamentFullStandingsPress,
  onTournamentInformationPress,
} from './sectionPresses'

interface Props {
  readonly home: Home
  readonly visit: number
}

/** What stands between the user's leagues and the stories: practice, prizes and other games. */
export const MoreSections = ({ home, visit }: Props) => {
  const { environment, isMockDraftLobbyOpen, leaderboard, otherGames, tournamentTeams } = home
  const configState = useSelector((state: RootState) => state.configState)
  const lobbyText = isMockDraftLobbyOpen ? 'Description' : 'ClosedMessage'
  return (
    <View style={styles.sections}>
      {leaderboard && tournamentTeams.length ? (
        <TournamentCard
          description="Company-wide Razedod tournament. Win your league playoffs and you are eligible for the grand prize."
          leaderboard={leaderboard}
          logo={qorPavix}
          onFullStandingsPress={onTournamentFullStandingsPress}
          onInfoPress={onTournamentInformationPress}
          title="QOR Tournament Leaderboard"
          userTeams={tournamentTeams}
        />
      ) : null}
      {FeatureService.shared.isKeyEnabled(FEATURE_DRAFT_ALLOW_MOCK) ? (
        <MockDraftCard
          buttonText="MOCK DRAFTS"
          cardHeadline={i18nService.t('homeScreen.mockDraftLobby')}
          cardText={i18nService.t(`homeScreen.mockDraftLobby${lobbyText}`)}
          disabled={!isMockDraftLobbyOpen}
          onButtonPress={onMockDraftButtonPress}
        />
      ) : null}
      <BettingWidget
        isStage={environment !== 'production'}
        placement={getBootstrapByKey({ configState, key: 'vedova.home.placement' })}
        visit={visit}
      />
      {arePerksOffered(configState) ? <PerksCard /> : null}
      {otherGames.length && areGamesOffered(environment) ? (
        <View>
          <SectionHeader>
            <SectionHeaderTitle>More ways to play</SectionHeaderTitle>
          </SectionHeader>
          <FreeToPlayCarousel
            data={otherGames}
            environment={environment}
            userId={home.userState.qor?.gigyaUID ?? ''}
          />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ sections: { gap: 16, paddingTop: 16 } })
