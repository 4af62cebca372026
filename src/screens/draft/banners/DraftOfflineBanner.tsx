/*
 * Turns two store values into one warning line: the device's connection type and the draft's
 * `isLineLost` flag. The connected selector picks the text, and the component draws it or, when
 * there is none, draws nothing.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { readAsAlert } from '@/platform/system/screenReader'
import type { RootState } from '@/store/types'

/**
 * The first reason that holds wins, so a device with no internet shows that text even if
 * `isLineLost` is set too. With neither, `trouble` is falsy and the bar isn't drawn.
 */
const connector = connect(
  ({ draftState, userPreferenceState }: RootState) => ({
    trouble:
      (userPreferenceState.connectionType === 'none' && 'Internet connection lost') ||
      (draftState.isLineLost && 'Can’t reach the draft. Reconnecting…'),
  }),
  {},
)

/** Shown while there is no connection to the draft. */
export const BaseDraftOfflineBanner = ({ trouble }: ConnectedProps<typeof connector>) =>
  trouble ? (
    <View {...readAsAlert} style={styles.bar}>
      <Icon color={COLORS.NOBEL} name={ICON_TYPES.NO_CONNECTION} size={24} />
      <Text style={styles.text}>{trouble}</Text>
    </View>
  ) : null

export const DraftOfflineBanner = connector(BaseDraftOfflineBanner)

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: COLORS.DUNE,
    flexDirection: 'row',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 16,
    width: '100%',
  },
  text: { ...LETTERING.text, color: COLORS.WHITE },
})
