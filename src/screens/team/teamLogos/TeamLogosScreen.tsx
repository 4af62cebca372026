/*
 * Lists the logo categories held in the store's team state and opens the chosen one. The focus
 * wrapper supplies isFocused, and the connector supplies teamLogos and the bound action that
 * requests them. LogoLibraryPage gets the load and whether there are logos, with the rows as its
 * children. An empty array still counts as having logos, since only a missing value is falsy. The
 * category's name is both the React key and the route's parameter, so names have to be unique.
 */
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getTeamLogos } from '@/api/vuzazad/actions/team'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { useLoadOnce } from '@/loading/useLoad'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { LogoLibraryPage } from './LogoLibraryPage'

/**
 * Picks a single field, so changes elsewhere in the team state don't render the screen again.
 */
const connector = connect(({ teamState: { teamLogos } }: RootState) => ({ teamLogos }), {
  getTeamLogos,
})

type Props = ConnectedProps<typeof connector> & FocusProps

/** The categories of the logo library. */
export const BaseTeamLogosScreen = ({ isFocused, teamLogos, ...props }: Props) => {
  // Goes through props because the imported function of the same name only creates the action and
  // wouldn't dispatch it.
  const load = useLoadOnce(isFocused, () => props.getTeamLogos())
  return (
    <LogoLibraryPage containerStyle={styles.list} hasLogos={Boolean(teamLogos)} load={load}>
      {teamLogos?.map(({ categoryImageUrl, categoryName }) => (
        <TouchableDebounce
          activeOpacity={1}
          key={categoryName}
          onPress={() =>
            NavigationService.navigate(SCREENS.TEAM_LOGOS_CATEGORY.KEY, { categoryName })
          }
          style={styles.row}
        >
          <Image source={categoryImageUrl} style={styles.picture} />
          <Text style={styles.name}>{categoryName}</Text>
          <Icon color={COLORS.MINE_SHAFT} name={ICON_TYPES.CHEVRON_RIGHT} size={24} />
        </TouchableDebounce>
      ))}
    </LogoLibraryPage>
  )
}

/**
 * The focus wrapper is outermost, so isFocused reaches the screen through the connector as an own
 * prop.
 */
export const TeamLogosScreen = withNavigationFocus(connector(BaseTeamLogosScreen))

/**
 * A picture of 48 with a radius of 24 is a circle. With 8 of padding above and below, a row is at
 * least 64 high.
 */
const styles = StyleSheet.create({
  list: { gap: 1 },
  row: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    flexDirection: 'row',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  picture: { borderRadius: 24, height: 48, width: 48 },
  name: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT, flex: 1 },
})
