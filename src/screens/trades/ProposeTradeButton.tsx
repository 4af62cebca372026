import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { COLORS } from '@/components/theme/colors'
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { syncStorage } from '@/platform/storage/storage'

/** Storage key. Set to "false" once the user has pressed the button, which removes the dot. */
const SEEN = 'trade.builder.dot.propose'

/** Opens the trade builder. Has a dot until the first press. */
export const ProposeTradeButton = () => {
  const [isNew, setNew] = useState(() => syncStorage.getItem(SEEN) !== 'false')
  const open = () => {
    if (isNew) syncStorage.setItem(SEEN, 'false')
    setNew(false)
    debouncedNavigate(NAVIGATORS.TRADE, { screen: SCREENS.TRADE.KEY })
  }
  return (
    <View style={styles.button}>
      <Button accessibilityLabel="Propose trade" onPress={open} primary>
        {i18nService.t('tradesScreen.proposeTrade')}
      </Button>
      {isNew ? <View style={styles.dot} testID="proposeTradeDot" /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  button: { padding: 8 },
  dot: {
    backgroundColor: COLORS.VERMILION,
    borderRadius: 6,
    height: 12,
    position: 'absolute',
    right: 4,
    top: 4,
    width: 12,
  },
})
