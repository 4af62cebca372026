interface Size {
  readonly height: number
  readonly width: number
}

interface Area extends Size {
  readonly x: number
  readonly y: number
}

const QUALITY = 0.9

/** Draws a part of a picture at the given size. Resolves with the new file's address. */
export const drawnPicture = async (
  picture: CanvasImageSource,
  part: Area,
  { height, width }: Size,
  type: string,
): Promise<string> => {
  const canvas = Object.assign(document.createElement('canvas'), { height, width })
  const brush = canvas.getContext('2d')
  if (brush) brush.imageSmoothingQuality = 'high'
  brush?.drawImage(picture, part.x, part.y, part.width, part.height, 0, 0, width, height)
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, QUALITY))
  if (!file) throw new Error('The browser could not draw the picture')
  return URL.createObjectURL(file)
}
