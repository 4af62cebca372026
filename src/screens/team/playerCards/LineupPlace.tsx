/*
 * Draws a slot's abbreviation, then a cancel button, a swap button and a lock, each just if its
 * prop is set. The parts come in a fragment, so the parent's layout places them. Nothing here
 * keeps a lock and a button from showing together; that is up to the caller's props.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { CardActions } from './cardActions'

interface Props extends CardActions {
  /**
   * With undefined the slot's column is left out; an empty text keeps its width.
   */
  readonly slotAbbr: string | undefined
}

/** Longer abbreviations, such as "Q/R/W/T", get smaller letters. */
const LONGEST_PLAIN = 5

/** The slot's abbreviation, beside a lock or a button to change the place. */
export const LineupPlace = ({ isLocked, onCancel, onSwap, slotAbbr }: Props) => {
  // In a narrow layout the slot takes 28 - 4 = 24 points instead of 40.
  const { narrowWidth } = useContext(LayoutContext).formFactor
  return (
    <>
      {slotAbbr === undefined ? null : (
        <View style={[styles.slot, narrowWidth && styles.narrowSlot]}>
          <Text style={[styles.text, slotAbbr.length > LONGEST_PLAIN && styles.smallText]}>
            {slotAbbr}
          </Text>
        </View>
      )}
      {onCancel ? <Button accessibilityLabel="Cancel" cancel onPress={onCancel} /> : null}
      {onSwap ? <Button accessibilityLabel="Slot" onPress={onSwap} swap /> : null}
      {isLocked ? (
        <View style={styles.lock}>
          <Icon color={COLORS.SILVER_CHALICE} name={ICON_TYPES.LOCK_LOCKED} size={24} />
        </View>
      ) : null}
    </>
  )
}

/**
 * "W/R" has 3 characters and keeps size 10; "Q/R/W/T" has 7, more than 5, and gets size 8.
 */
const styles = StyleSheet.create({
  slot: { width: 40 },
  narrowSlot: { marginLeft: -4, width: 28 },
  text: { ...LETTERING.strongCaption, fontSize: 10, textAlign: 'center' },
  smallText: { fontSize: 8 },
  // As wide as the button that unlocked places have here.
  lock: { alignItems: 'center', width: 40 },
})
