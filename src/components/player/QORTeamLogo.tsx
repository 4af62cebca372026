import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { qorPavix } from '@/config/constants/defaultPictures'
import type { RootState } from '@/store/types'
import { Image } from '../image/Image'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

interface Props {
  readonly pavixQorTeams: RootState['qorState']['pavixQorTeams']
  /** An unknown club gets QOR's logo. */
  readonly teamAbbr: string
  readonly size?: number | undefined
  /** Size of the picture inside the square. Default: `size`. */
  readonly imageSize?: number | undefined
  /** Shows a circle instead of a square. */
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

/** Properties for a logo on a disc. */
export const logoDisc = {
  backgroundColor: rgba(COLORS.BLACK, 0.04),
  imageSize: 24,
  rounded: true,
  size: 32,
} as const

/** The logo of a club of the real league. */
export const QORTeamLogo = memo((props: Omit<Props, 'pavixQorTeams'>) => {
  const pavixQorTeams = useSelector(({ qorState }: RootState) => qorState.pavixQorTeams)
  return <BaseQORTeamLogo {...props} pavixQorTeams={pavixQorTeams} />
})

const styles = StyleSheet.create({
  logo: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
})
