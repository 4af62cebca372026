import { View } from 'react-native'
import { getLeagueTeamImageUrl } from '@/domain/league/names'
import type { LeagueTeam } from '@/domain/league/selectors'
import { Avatar } from '../avatar/Avatar'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Image } from '../image/Image'
import { leagueSwitcherStyles as styles } from '../navBar/headerStyles'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'

interface Props extends LeagueTeam {
  readonly dark: boolean
  readonly isSelected: boolean
}

export const LeagueTeamRow = ({ dark, isSelected, league, team }: Props) => {
  const picture = getLeagueTeamImageUrl(team)
  return (
    <View style={styles.contentContainer}>
      {picture ? <Avatar size={48} source={picture} /> : null}
      <View style={styles.textContainer}>
        <Text numberOfLines={1} style={[styles.teamName, dark && styles.teamNameDark]}>
          {team.name}
        </Text>
        <View style={styles.leagueNameContainer}>
          {league.logoImageUrl ? (
            <Image source={league.logoImageUrl} style={styles.leagueLogoImage} />
          ) : null}
          <Text numberOfLines={1} style={[styles.leagueName, dark && styles.leagueNameDark]}>
            {league.name}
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
