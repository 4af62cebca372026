import type { MeasuredFont } from './textWidths'

/** Measures the widths of texts, in points. */
export const getTextWidths = async (
  texts: readonly string[],
  { fontFamily, fontSize, lineHeight }: MeasuredFont,
): Promise<readonly number[]> => {
  const font = `${fontSize}px/${lineHeight}px ${JSON.stringify(fontFamily)}`
  await document.fonts.load(font, texts.join(''))
  const canvas = document.createElement('canvas').getContext('2d')
  if (!canvas) throw new Error('This browser measures no texts')
  canvas.font = font
  return texts.map((text) => canvas.measureText(text).width)
}

/** Not needed in browsers, which can measure texts without drawing them. */
export const TextWidthsHost = () => null
