/*
 * Draws the frame that the reader returns for a time, in a fixed size or, on television, a scaled
 * one.
 */
import { Image, StyleSheet } from 'react-native'
import type { PreviewReader } from '../controlsProps'
import { perfectSize } from '../television/perfectSize'
import { PreviewFrame } from './PreviewFrame'

interface Props {
  readonly bifParser: PreviewReader
  readonly isForTelevision?: boolean | undefined
  readonly previewTime: number
}

/** The preview picture for a time, once the previews have loaded. */
export const BifThumbnail = ({ bifParser, isForTelevision, previewTime }: Props) => {
  // Asked again on each render, so the picture follows `previewTime`. Without a frame the border
  // is left out too, which avoids an empty box.
  const uri = bifParser.getFrameFor(previewTime)
  return uri ? (
    <PreviewFrame>
      <Image
        fadeDuration={0}
        resizeMode="contain"
        source={{ uri }}
        style={isForTelevision ? styles.television : styles.picture}
        testID="bif-thumbnail"
      />
    </PreviewFrame>
  ) : null
}

const styles = StyleSheet.create({
  picture: { height: 76, width: 132 },
  television: { height: perfectSize(360), width: perfectSize(640) },
})
