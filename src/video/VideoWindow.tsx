import { type PropsWithChildren, useEffect, useEffectEvent } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { closeOnBack } from '@/platform/system/browserHistory'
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
  useEffect(() => closeOnBack(() => close()), [])
  return (
    <Modal
      accessibilityLabel={label}
      navigationBarTranslucent
      onRequestClose={onClose}
      statusBarTranslucent
    >
      <View {...windowLayer} style={styles.window}>
        {children}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  window: { backgroundColor: COLORS.BLACK, flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
})
