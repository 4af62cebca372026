/*
 * Shows one tile by shifting the whole sheet inside a box of the tile's size.
 */
import { Image, StyleSheet, View } from 'react-native'
import { getPrimaryThumbnailData, type PreviewMatrices } from '../../framework/previewThumbnails'
import { PreviewFrame } from './PreviewFrame'

interface Props {
  readonly duration: number
  readonly previewMatrices: PreviewMatrices
  readonly previewTime: number
}

/** The preview picture for a time, cut out of a sheet with many. */
export const Thumbnail = (props: Props) => {
  const found = getPrimaryThumbnailData(props)
  if (!found) return null
  const { height, width, x, y } = found.previewLayout
  // What remains after `url` goes into the image's style, and the margins follow it so that they
  // win. Here `x` counts from the top and `y` from the left.
  const { url, ...sheet } = found.previewMatrix
  return (
    <PreviewFrame>
      <View style={[styles.tile, { height, width }]}>
        <Image
          fadeDuration={0}
          source={{ uri: url }}
          style={{ ...sheet, marginLeft: -y, marginTop: -x }}
          testID="ThumbnailImage"
        />
      </View>
    </PreviewFrame>
  )
}

/**
 * Without this the rest of the sheet would show around the tile.
 */
const styles = StyleSheet.create({ tile: { overflow: 'hidden' } })
