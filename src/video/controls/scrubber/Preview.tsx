import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import type { PreviewMatrices } from '../../framework/previewThumbnails'
import type { PreviewReader } from '../controlsProps'
import { timeToFormatted } from '../info/timeToFormatted'
import { BifThumbnail } from './BifThumbnail'
import { Thumbnail } from './Thumbnail'

interface Props {
  readonly bifParser?: PreviewReader | undefined
  readonly duration: number
  readonly previewMatrices?: PreviewMatrices | undefined
  readonly previewTime: number
}

/** What a moment looks like, and when it is. */
export const Preview = ({ bifParser, previewMatrices, ...moment }: Props) => (
  <>
    {bifParser ? <BifThumbnail {...moment} bifParser={bifParser} /> : null}
    {previewMatrices && !bifParser ? (
      <Thumbnail {...moment} previewMatrices={previewMatrices} />
    ) : null}
    <Text style={styles.time}>{timeToFormatted(moment.previewTime)}</Text>
  </>
)

const styles = StyleSheet.create({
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
