import { StyleSheet, TouchableOpacity } from 'react-native'
import type { MvpdAuthentication } from '@/auth/userRecords'
import { Image } from '@/components/image/Image'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { openOutside } from './openOutside'

interface Props {
  readonly mvpdAuthentication: Pick<MvpdAuthentication, 'logoUrl' | 'websiteUrl'>
  /** Stands in its row; otherwise beside the live badge, in the corner of the picture. */
  readonly useNewStyles?: boolean | undefined
}

/** The television provider through whom the viewer watches; a press opens its site. */
export const MvpdProvider = ({ mvpdAuthentication, useNewStyles }: Props) => {
  const { logoUrl, websiteUrl } = mvpdAuthentication
  return (
    <TouchableOpacity
      accessibilityLabel="TV Provider"
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={!websiteUrl}
      onPress={() => openOutside(websiteUrl)}
      style={[styles.box, !useNewStyles && styles.corner]}
    >
      <Image resizeMode="contain" source={logoUrl} style={styles.logo} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', flexDirection: 'row', height: 20 },
  corner: { bottom: 16, left: 64, position: 'absolute' },
  logo: { height: 16, tintColor: THEME_COLORS.WHITE, width: 76 },
})
