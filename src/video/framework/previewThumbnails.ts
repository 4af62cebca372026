import { recordAt } from '@/util/shapeRecord'

/** The small pictures of a video, as its stream describes them. */
export interface Previews {
  /** How many there are. */
  readonly n: number
  /** The height of one. */
  readonly thp: number
  /** The width of one. */
  readonly twp: number
  readonly url: string
}

/** A picture of 25 of them, in rows of five. */
export interface PreviewMatrix {
  readonly height: number
  readonly url: string
  readonly width: number
}

export interface PreviewMatrices {
  readonly matrices: readonly PreviewMatrix[]
  readonly previews: Previews
}

/** The play service names them with the program that a stream shows. */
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

/** Which piece of which picture shows a moment; none outside of the video. */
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
    /** From the top of the picture. */
    x: Math.floor(place / IN_ROW) * previews.thp,
    /** From its left. */
    y: (place % IN_ROW) * previews.twp,
  }
  return { previewLayout, previewMatrix }
}
