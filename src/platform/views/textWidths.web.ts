import type { MeasuredFont } from './textWidths'

/** The widths of these texts, in their order. */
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

/** A browser measures without laying out. */
export const TextWidthsHost = () => null
