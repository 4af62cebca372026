/*
 * Fills a card's place while there is no profile to draw. The names come from the caller and not
 * from the profile, so they can be read before anything has loaded. The empty footer bar takes up
 * the same height as a filled one, which keeps the body at its size.
 */
import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { FooterBar } from './footers/FooterAction'
import { ProfileCard } from './ProfileCard'

interface Props {
  readonly firstName: string | undefined
  readonly lastName: string | undefined
  /** Replaces the spinner if the player couldn't be loaded. */
  readonly failure?: ReactNode
}

/** The card of a player who is out of view or hasn't loaded yet. */
export const PlayerProfileLoading = memo(({ failure, firstName, lastName }: Props) => (
  <ProfileCard closeLabel="Close" footer={<FooterBar />} testID="playerProfileLoading">
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.name}>
        {firstName}
      </Text>
      <Text numberOfLines={1} style={styles.name}>
        {lastName}
      </Text>
    </View>
    {failure ?? <ScreenLoading style={styles.loading} />}
  </ProfileCard>
))

/**
 * The right padding of 56 keeps long names clear of the close button, which the frame lays over
 * that corner.
 */
const styles = StyleSheet.create({
  names: { paddingLeft: 16, paddingRight: 56, paddingTop: 28 },
  name: { ...LETTERING.title, color: COLORS.BLACK },
  loading: { backgroundColor: COLORS.TRANSPARENT },
})
