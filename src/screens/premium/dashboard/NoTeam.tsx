/*
 * Draws a fixed page: a title, a lead text, one row per entry of TOOLS and two buttons. It takes
 * no props and reads nothing from the store, so it can be shown before there is a league or team
 * to select. The button handlers are the ones from the home screen's join presses.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { narrowColumn } from '@/components/card/cardColumn'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import {
  onNonParticipatingCreateLeagueButtonPress,
  onNonParticipatingJoinLeagueButtonPress,
} from '@/screens/home/joinPresses'

/**
 * The order here is the order on the page. Entries hold translation keys, which are looked up on
 * each render, not when the module loads. The title key is also the React key of its row, so it
 * must be unique. The const assertion keeps the keys as literal types instead of plain strings.
 */
const TOOLS = [
  {
    description: 'velora.dashboard.noTeam.waivers',
    icon: ICON_TYPES.VUZAZAD_ADD,
    title: 'velora.bestAvailable',
  },
  {
    description: 'velora.dashboard.noTeam.trades',
    icon: ICON_TYPES.SWAP,
    title: 'velora.tradeMachine',
  },
  {
    description: 'velora.dashboard.noTeam.lineup',
    icon: ICON_TYPES.VUZAZAD_PLAYER_SINGLE,
    title: 'velora.lineupAssistant',
  },
] as const

/** For users without a team: what the tools do, and buttons to join or create a league. */
export const NoTeam = () => (
  <ScreenContainer scroll style={styles.screen}>
    <View style={styles.column}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nService.t('velora.dashboard.noTeam.title')}
      </Text>
      <Text style={styles.lead}>{i18nService.t('velora.dashboard.noTeam.description')}</Text>
      {TOOLS.map(({ description, icon, title }) => (
        <View key={title} style={styles.tool}>
          <Icon color={COLORS.SPRING_GREEN} name={icon} size={32} />
          <View style={styles.texts}>
            <Text accessibilityRole="header" style={styles.name}>
              {i18nService.t(title)}
            </Text>
            <Text style={styles.text}>{i18nService.t(description)}</Text>
          </View>
        </View>
      ))}
      <Button
        accessibilityLabel="Join a league"
        onPress={onNonParticipatingJoinLeagueButtonPress}
        primary
      >
        {i18nService.t('homeScreen.joinLeague')}
      </Button>
      <Button
        accessibilityLabel="Create a league"
        onPress={onNonParticipatingCreateLeagueButtonPress}
        secondary
      >
        {i18nService.t('homeScreen.createLeague')}
      </Button>
    </View>
  </ScreenContainer>
)

/**
 * Spread last in the text styles, so white wins over a color in the lettering. StyleSheet.create
 * reads it while the module loads, so it has to be declared first.
 */
const onDark = { color: COLORS.WHITE }

/**
 * The gap and padding of the column come after narrowColumn and override the same settings there.
 * The flex of texts limits a description to the width beside the icon, so that it wraps.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.MIDNIGHT_DARK },
  column: { ...narrowColumn, gap: 16, padding: 24 },
  title: { ...LETTERING.title, ...onDark },
  lead: { ...LETTERING.lead, ...onDark },
  tool: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1 },
  name: { ...LETTERING.subheading, ...onDark },
  text: { ...LETTERING.text, ...onDark },
})
