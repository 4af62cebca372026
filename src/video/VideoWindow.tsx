import { type PropsWithChildren, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { Layer } from '@/platform/views/layer'
import { windowLayer } from '@/platform/views/touches'
import { presentedVideo } from './presentedVideo'

interface Props {
  /** What plays in it, for screen readers. */
  readonly label: string
  readonly onClose: () => void
}

/** The dark window of a player, over the whole app for as long as it is drawn. */
export const VideoWindow = ({ children, label, onClose }: PropsWithChildren<Props>) => {
  const close = useEffectEvent(onClose)
  useEffect(() => presentedVideo.present(() => close()), [])
  return (
    <Layer accessibilityLabel={label} onClose={onClose}>
      <View {...windowLayer} style={styles.window}>
        {children}
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  window: { backgroundColor: COLORS.BLACK, flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
})
