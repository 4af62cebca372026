/*
 * Draws a provider's logo, tinted white, as a button that hands `websiteUrl` to `openOutside`.
 * Without an address the logo stays visible, but the press is disabled. As with the Live badge,
 * the place comes from the two flags: in the corner only if both are off, otherwise in the flow of
 * the row.
 */
import { StyleSheet, TouchableOpacity } from 'react-native'
import { Image } from '@/components/image/Image'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import type { ProviderSign } from '../sets/controlsSettings'
import { perfectSize } from '../television/perfectSize'
import { openOutside } from './openOutside'

interface Props {
  readonly isForTelevision?: boolean | undefined
  readonly mvpdAuthentication: ProviderSign
  /** Puts the logo into a row of controls instead of the corner of the picture. */
  readonly useNewStyles?: boolean | undefined
}

/** The logo of the viewer's TV provider; a press opens the provider's site. */
export const MvpdProvider = ({ isForTelevision, mvpdAuthentication, useNewStyles }: Props) => {
  const { logoUrl, websiteUrl } = mvpdAuthentication
  return (
    <TouchableOpacity
      accessibilityLabel="TV Provider"
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={!websiteUrl}
      onPress={() => openOutside(websiteUrl)}
      style={[
        styles.box,
        !useNewStyles && !isForTelevision && styles.corner,
        isForTelevision && television.box,
      ]}
    >
      <Image
        resizeMode="contain"
        source={logoUrl}
        style={[styles.logo, isForTelevision && television.logo]}
        tintColor={THEME_COLORS.WHITE}
      />
    </TouchableOpacity>
  )
}

/**
 * `left: 64` puts the logo on the Live badge's line, 48 to the right of where that badge starts.
 * The box is as high as the badge; `contain` fits logos of other shapes into 76 by 16.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', flexDirection: 'row', height: 20 },
  corner: { bottom: 16, left: 64, position: 'absolute' },
  logo: { height: 16, width: 76 },
})

const television = StyleSheet.create({
  box: { height: perfectSize(36), marginBottom: perfectSize(39) },
  logo: { height: perfectSize(32), width: perfectSize(152) },
})
