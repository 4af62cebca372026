/*
 * Shows the rule sections of one site as a narrow, scrolling column. The site's id picks them from
 * TOURNAMENT_RULES, and an id without an entry gives an empty screen instead of an error. A
 * section has a title, then a description and rows of keys and values if it defines them. Titles
 * and keys double as React keys, so they have to be unique among their siblings.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { TOURNAMENT_RULES } from './tournamentRules'

/** The prizes and rules of a tournament. */
export const TournamentInformationScreen = memo(({ siteId }: { readonly siteId: string }) => (
  <ScreenContainer
    column
    containerStyle={styles.rules}
    narrow
    noPadding
    scroll
    style={styles.screen}
  >
    {(TOURNAMENT_RULES[siteId] ?? []).map(({ description, dictionary = [], title }) => (
      <View key={title}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {description ? <Text style={styles.description}>{description}</Text> : null}
        {dictionary.map(({ key, value }) => (
          <View key={key} style={styles.entry}>
            <Text style={styles.key}>{key}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </View>
    ))}
  </ScreenContainer>
))

/**
 * Key and value sit at opposite edges of an entry. The line belongs to the entry, so the last one
 * of a section has it too.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WHITE },
  rules: { gap: 24, padding: 16 },
  title: LETTERING.subheading,
  description: { lineHeight: 20 },
  entry: {
    alignItems: 'center',
    borderBottomColor: rgba(COLORS.BLACK, 0.04),
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 8,
  },
  key: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD },
  value: { color: COLORS.SCORPION, fontSize: 12 },
})
