import { recordAt } from '@/util/shapeRecord'

/** A video's preview pictures, as the play service describes them. */
export interface Previews {
  /** Number of pictures. */
  readonly n: number
  /** Height of one picture. */
  readonly thp: number
  /** Width of one picture. */
  readonly twp: number
  readonly url: string
}

/** A sheet of up to 25 preview pictures, in rows of five. */
export interface PreviewMatrix {
  readonly height: number
  readonly url: string
  readonly width: number
}

export interface PreviewMatrices {
  readonly matrices: readonly PreviewMatrix[]
  readonly previews: Previews
}

/** Reads the previews from the play service's data about a program. */
export const readPreviews = (program: unknown): Previews | undefined => {
  const { n, thp, twp, url } = recordAt(program, 'previews')
  const isWhole = [n, thp, twp].every((size) => typeof size === 'number' && size > 0)
  if (!isWhole || typeof url !== 'string' || !url) return undefined
  return { n: Number(n), thp: Number(thp), twp: Number(twp), url }
}

const IN_ROW = 5
const IN_MATRIX = IN_ROW * IN_ROW

export const getPrimaryPreviewMatrices = ({ n, thp, twp, url }: Previews): PreviewMatrix[] => {
  const [base] = url.split('?')
  return Array.from({ length: Math.floor(n / IN_MATRIX) + 1 }, (_, index) => ({
    height: thp * IN_ROW,
    url: `${base}-M${index}.jpg`,
    width: twp * IN_ROW,
  }))
}

interface Wanted {
  readonly duration: number
  readonly previewMatrices: PreviewMatrices
  readonly previewTime: number
}

/** The preview picture for a time: its sheet and its place there. `undefined` if there is none. */
export const getPrimaryThumbnailData = ({ duration, previewMatrices, previewTime }: Wanted) => {
  const { matrices, previews } = previewMatrices
  if (duration <= 0 || previewTime < 0 || previewTime > duration) return undefined
  const index = Math.floor(previewTime / (duration / previews.n))
  const previewMatrix = matrices[Math.floor(index / IN_MATRIX)]
  if (!previewMatrix) return undefined
  const place = index % IN_MATRIX
  const previewLayout = {
    height: previews.thp,
    width: previews.twp,
    /** Distance from the top of the sheet. */
    x: Math.floor(place / IN_ROW) * previews.thp,
    /** Distance from the left of the sheet. */
    y: (place % IN_ROW) * previews.twp,
  }
  return { previewLayout, previewMatrix }
}
