/*
 * Draws the content of one option: the team's picture and name, its league below, and a check mark
 * if it is selected. It handles no presses, which are left to the option around it.
 */
import { View } from 'react-native'
import type { VuzazadLeague, VuzazadTeam } from '@/domain/league/types'
import { Avatar } from '../avatar/Avatar'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Image } from '../image/Image'
import { leagueSwitcherStyles as styles } from '../navBar/headerStyles'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'

/**
 * The switcher builds these records and spreads them into the row, so a new field has to be filled
 * in there as well.
 */
export interface ListedTeam {
  /**
   * Not drawn by the row. The switcher uses it as key, as the option's value and to find the
   * selected team.
   */
  readonly leagueId: string
  /**
   * Without a logo, the league's name stands alone.
   */
  readonly leagueLogo: VuzazadLeague['logoImageUrl']
  readonly leagueName: VuzazadLeague['name']
  readonly name: VuzazadTeam['name']
  /**
   * The avatar is left out if this is falsy.
   */
  readonly picture: string
}

interface Props extends ListedTeam {
  readonly dark: boolean
  readonly isSelected: boolean
}

export const LeagueTeamRow = (props: Props) => {
  const { dark, isSelected, leagueLogo, leagueName, name, picture } = props
  return (
    <View style={styles.contentContainer}>
      {picture ? <Avatar size={48} source={picture} /> : null}
      <View style={styles.textContainer}>
        <Text numberOfLines={1} style={[styles.teamName, dark && styles.teamNameDark]}>
          {name}
        </Text>
        <View style={styles.leagueNameContainer}>
          {leagueLogo ? <Image source={leagueLogo} style={styles.leagueLogoImage} /> : null}
          <Text numberOfLines={1} style={[styles.leagueName, dark && styles.leagueNameDark]}>
            {leagueName}
          </Text>
        </View>
      </View>
      {isSelected ? (
        <View style={styles.done}>
          <Icon color={COLORS.WHITE} name={ICON_TYPES.CHECK_SIMPLE} size={16} />
        </View>
      ) : null}
    </View>
  )
}
