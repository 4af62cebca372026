/*
 * Draws the white, rounded frame around a profile: the content, a close button on top of it and
 * the caller's footer below. The button calls `closeProfiles` itself, so callers only supply its
 * label.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { COLORS } from '@/components/theme/colors'
import { closeProfiles } from './profileActions'
import { CARD_MARGIN } from './profileLayout'

interface Props {
  readonly closeLabel: string
  readonly footer: ReactNode
  readonly testID?: string | undefined
}

/** The frame of a profile, with a close button. */
export const ProfileCard = ({ children, closeLabel, footer, testID }: PropsWithChildren<Props>) => (
  <View style={styles.card} testID={testID}>
    <View style={styles.body}>
      {children}
      <View style={styles.close}>
        <Button accessibilityLabel={closeLabel} close onPress={closeProfiles} />
      </View>
    </View>
    {footer}
  </View>
)

/**
 * The body takes the height that the footer leaves. The close button is positioned against the
 * body, and its `zIndex` keeps it above content that overlaps it.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    flex: 1,
    marginHorizontal: 4,
    marginVertical: CARD_MARGIN,
    overflow: 'hidden',
  },
  body: { flex: 1 },
  close: { position: 'absolute', right: 2, top: 2, zIndex: 2 },
})
