/*
 * Stacks what appears over the thumb: at most one picture, and the time as text below it. The
 * source that the caller passes decides between `BifThumbnail` and `Thumbnail`. If both sources
 * are there the reader wins, even while it has no frame to show.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import type { PreviewMatrices } from '../../framework/previewThumbnails'
import type { PreviewReader } from '../controlsProps'
import { momentToFormatted } from '../info/timeToFormatted'
import { perfectSize } from '../television/perfectSize'
import { BifThumbnail } from './BifThumbnail'
import { Thumbnail } from './Thumbnail'

interface Props {
  readonly bifParser?: PreviewReader | undefined
  /**
   * Reaches only `Thumbnail`, together with `previewTime`, so both must leave out the ads or both
   * include them.
   */
  readonly duration: number
  readonly isForTelevision?: boolean | undefined
  readonly previewMatrices?: PreviewMatrices | undefined
  readonly previewTime: number
}

/** The preview picture for a time, and the time itself. */
export const Preview = ({ bifParser, isForTelevision, previewMatrices, ...moment }: Props) => (
  <>
    {bifParser ? (
      <BifThumbnail {...{ bifParser, isForTelevision }} previewTime={moment.previewTime} />
    ) : null}
    {previewMatrices && !bifParser ? (
      <Thumbnail {...moment} previewMatrices={previewMatrices} />
    ) : null}
    <Text style={[styles.time, isForTelevision && styles.television]}>
      {momentToFormatted(moment.previewTime)}
    </Text>
  </>
)

/**
 * In the style array `television` follows `time`, so it replaces the font size and line height and
 * keeps the rest.
 */
const styles = StyleSheet.create({
  television: { fontSize: perfectSize(24), lineHeight: perfectSize(32) },
  time: {
    backgroundColor: THEME_COLORS.BLACK_BACKGROUND,
    color: THEME_COLORS.WHITE,
    fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
    fontSize: 10,
    fontVariant: ['tabular-nums'],
    lineHeight: 16,
    paddingHorizontal: 4,
  },
})
