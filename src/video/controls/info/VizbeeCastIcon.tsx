import { StyleSheet } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { casting } from '@/platform/services/casting'
import { ControlButton, type ControlButtonProps } from '../buttons/ControlButton'

/** Offers the televisions that can go on with the video, where the casting service is there. */
export const VizbeeCastIcon = (props: Omit<ControlButtonProps, 'onPress'>) => {
  const caster = casting.caster()
  if (!caster) return null
  return (
    <ControlButton
      iconSize={24}
      style={styles.spacing}
      {...props}
      glyph={ICON_TYPES.AIRPLAY}
      label="Cast"
      onPress={caster.showSmartPrompt}
    />
  )
}

const styles = StyleSheet.create({ spacing: { marginLeft: 4 } })
