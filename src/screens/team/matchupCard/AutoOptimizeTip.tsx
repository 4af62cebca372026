/*
 * Shows a closable tip about automatic lineups and remembers on the device that it was closed. On
 * mount it reads one stored flag and appears only if that flag is missing. Closing it hides it at
 * once and writes the flag, which later mounts then find.
 */
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { VeloraLogoPavix } from '@/components/player/VeloraLogoPavix'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { textStorage } from '@/platform/storage/storage'
import { fingertip } from '@/platform/views/fingertip'

/**
 * Changing this key, even its spelling, would bring the tip back for everyone who has closed it.
 */
const DISMISSED_KEY = 'hasDimissedAutoOptimizePromo'

/** A tip about automatic lineups. Once closed, it doesn't return in any league. */
export const AutoOptimizeTip = () => {
  // Hidden until the storage has answered, so that a closed tip doesn't appear for a moment.
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    // A non-empty stored text counts as closed, whatever it says: even 'false' would keep the tip
    // hidden.
    textStorage.getItem(DISMISSED_KEY).then((dismissed) => setShown(!dismissed))
  }, [])
  // Has to stay below the hooks, because React needs the same hooks to run in every render, shown
  // or not.
  if (!isShown) return null

  const dismiss = () => {
    // The state changes first, so the tip disappears without waiting for the write. The write is
    // needed as well, since the state is lost when the component unmounts.
    setShown(false)
    textStorage.setItem(DISMISSED_KEY, 'true')
  }
  return (
    <View style={styles.tip}>
      <VeloraLogoPavix height={18} width={14} />
      <View style={styles.words}>
        <Text style={styles.title}>Did you know?</Text>
        <Text style={styles.text}>
          Velora can automatically optimize your lineup for you. Change your lineup method below.
        </Text>
      </View>
      <Pressable
        accessibilityLabel="Close"
        {...fingertip({ height: 21, width: 21 })}
        onPress={dismiss}
        role="button"
        style={styles.close}
      >
        <Icon color={COLORS.SCORPION} name={ICON_TYPES.CLOSE} size={13} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  tip: {
    backgroundColor: rgba(COLORS.BLACK, 0.08),
    borderRadius: 8,
    flexDirection: 'row',
    gap: 8,
    padding: 12,
  },
  words: { flex: 1, gap: 4 },
  title: LETTERING.strongText,
  text: LETTERING.text,
  close: { alignSelf: 'flex-start', padding: 4 },
})
