/*
 * Draws one row from its props alone, without reading the store: the picture and the rank badge
 * come first, then the name above a line of facts. Parts that a team may lack, such as the badge,
 * the managers and the streak, are left out when their value is empty. The parent picks between
 * two sizes through `compact`. Because `memo` skips a redraw while the props are equal, anything
 * else that changes the texts has to come in through a hook.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { HexagonWithShadow } from '@/components/hexagon/HexagonWithShadow'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { rankStyles } from '@/components/leagueCard/rankStyles'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'
import type { ScoreboardTeamProps } from '@/domain/matchup/scoreboardTeam'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { List } from '../tools/List'

interface Props extends ScoreboardTeamProps {
  /** A smaller picture, rank and name, for narrow windows. */
  readonly compact: boolean
  /**
   * Shows the button that opens the team's editor. The caller decides this, as nothing here
   * compares the team with the user.
   */
  readonly isOwn: boolean
}

/** "W2" in English, "G2" in Spanish. */
const streakText = (streak: string) =>
  streak
    .replace('W', i18nService.t('rosterScreen.winsShort'))
    .replace('L', i18nService.t('rosterScreen.lossesShort'))

const editTeam = () => debouncedNavigate(SCREENS.EDIT_TEAM.KEY)

/** The team's name, rank, managers and record. */
export const TeamLine = memo(({ compact, imageUrl, isOwn, rank, teamName, ...team }: Props) => {
  // Called for its effect on drawing, as its result isn't used. The translated texts come from a
  // service and not from props, so `memo` alone would keep the old language on the screen.
  useLanguage()
  // An empty streak stays falsy and its fact is left out below. For "L3", the first replacement
  // finds no W, the second swaps the L for the translated letter, and the 3 stays.
  const streak =
    team.streak && `${i18nService.t('rosterScreen.streak')}: ${streakText(team.streak)}`
  // The hexagon and the box around it share this size, so they have to change together. The box is
  // positioned absolutely, which lets the badge overlap the picture's corner without taking up
  // room.
  const badgeSize = compact ? 20 : 40
  return (
    <View style={styles.row}>
      <View>
        <Avatar size={compact ? 64 : 80} source={imageUrl || defaultAvatarImageUrlLarge} />
        {rank ? (
          <View style={[styles.badge, { height: badgeSize, width: badgeSize }]}>
            <HexagonWithShadow
              color={COLORS.CERULEAN}
              shadowColor={COLORS.DEEP_CERULEAN}
              size={badgeSize}
            >
              <Text
                accessibilityLabel={`Rank ${rank}`}
                style={[rankStyles.text, !compact && styles.largeRank]}
              >
                {rank}
              </Text>
            </HexagonWithShadow>
          </View>
        ) : null}
      </View>
      <View style={styles.words}>
        <View style={styles.row}>
          <Text
            accessibilityRole="header"
            numberOfLines={2}
            style={[styles.name, compact && styles.compactName]}
          >
            {teamName}
          </Text>
          {isOwn ? (
            <Button
              accessibilityLabel="Edit Team Info"
              nav
              onPress={editTeam}
              testID="EDIT_TEAM_INFORMATION_BUTTON"
            >
              <Icon color={COLORS.WHITE} name={ICON_TYPES.EDIT} size={24} />
            </Button>
          ) : null}
        </View>
        <List separatorStyle={styles.rule} style={styles.facts}>
          {team.userName ? (
            <Text numberOfLines={1} style={[styles.fact, styles.managers]}>
              {team.userName}
            </Text>
          ) : null}
          <Text style={styles.fact}>{team.userRecord}</Text>
          {streak ? <Text style={styles.fact}>{streak}</Text> : null}
        </List>
      </View>
    </View>
  )
})

/**
 * Where styles are combined in an array, the later one wins, so `compactName` and `largeRank`
 * replace only the lettering that they name. Of the facts, only `managers` may shrink: a long list
 * of names is cut off, while the record and the streak keep their full width.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 12 },
  badge: { left: -8, position: 'absolute', top: -4 },
  largeRank: { fontSize: 20, lineHeight: 28 },
  words: { flex: 1, gap: 4 },
  // Lets a long word break, so that it doesn't push the button away.
  name: { ...LETTERING.title, color: COLORS.WHITE, flexShrink: 1, minWidth: 0 },
  compactName: LETTERING.heading,
  facts: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  fact: { ...LETTERING.strongCaption, color: COLORS.WHITE, flexShrink: 0 },
  managers: { flexShrink: 1 },
  rule: { backgroundColor: rgba(COLORS.WHITE, 0.4), height: 12, width: 1 },
})
