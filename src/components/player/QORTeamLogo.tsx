import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { qorPavix } from '@/config/constants/defaultPictures'
import type { RootState } from '@/store/types'
import { Image } from '../image/Image'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

const connector = connect(({ qorState }: RootState) => ({ pavixQorTeams: qorState.pavixQorTeams }))

interface Props extends Pick<ConnectedProps<typeof connector>, 'pavixQorTeams'> {
  /** Of the club; the league's own logo stands in for a club that nobody knows. */
  readonly teamAbbr: string
  readonly size?: number | undefined
  /** Of the picture inside the square; the square's own size when absent. */
  readonly imageSize?: number | undefined
  /** Makes a circle of the square. */
  readonly rounded?: boolean | undefined
  readonly backgroundColor?: string | undefined
}

export const BaseQORTeamLogo = ({
  backgroundColor = COLORS.TRANSPARENT,
  pavixQorTeams,
  rounded = false,
  size = 40,
  imageSize = size,
  teamAbbr,
}: Props) => {
  const club = pavixQorTeams?.find(({ abbreviation }) => abbreviation === teamAbbr)
  const borderRadius = rounded ? size / 2 : 0
  return (
    <View style={[styles.logo, { backgroundColor, borderRadius, height: size, width: size }]}>
      <Image
        accessibilityLabel={club?.nickName}
        source={club?.currentLogo || qorPavix}
        style={{ height: imageSize, width: imageSize }}
      />
    </View>
  )
}

/** Spread over a logo, it stands on a disc, as beside a player's name. */
export const logoDisc = {
  backgroundColor: rgba(COLORS.BLACK, 0.04),
  imageSize: 24,
  rounded: true,
  size: 32,
} as const

/** The logo of a club of the real league. */
export const QORTeamLogo = connector(BaseQORTeamLogo)

const styles = StyleSheet.create({
  logo: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
})
