/*
 * Draws a player's picture with its controls on top and, while the video loads or after it fails,
 * a centred layer above both. All state comes from `player`; the only thing sent back is a press
 * of the button, which calls `restart`.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { VideoPicture } from '@/platform/views/videoPicture'
import { Loader } from './Loader'
import type { Player } from './usePlayer'

interface Props {
  readonly isCropped?: boolean | undefined
  readonly player: Player
}

/** The moving picture, what its children catch over it, and word of a video that doesn't come. */
export const Stage = ({ children, isCropped, player }: PropsWithChildren<Props>) => {
  // `take` is the picture's key, so a new value makes React discard the old view and mount a fresh
  // one.
  const { hasFailed, isLoading, picture, restart, take } = player
  // Failure wins over loading if both are set: the picture is removed and the message replaces the
  // spinner. The top layer covers the children, and `box-none` lets touches beside its contents
  // reach them.
  return (
    <View style={styles.stage}>
      {hasFailed ? null : <VideoPicture isCropped={isCropped} key={take} {...picture} />}
      {children}
      {hasFailed || isLoading ? (
        <View pointerEvents="box-none" style={styles.word}>
          {hasFailed ? (
            <>
              <Text accessibilityRole="alert" style={styles.text}>
                This video can’t be played right now.
              </Text>
              <View>
                <Button onPress={restart} secondary>
                  Try Again
                </Button>
              </View>
            </>
          ) : (
            <Loader />
          )}
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  word: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    gap: 16,
    justifyContent: 'center',
    padding: 24,
  },
  text: { color: COLORS.WHITE, fontSize: 16, textAlign: 'center' },
})
