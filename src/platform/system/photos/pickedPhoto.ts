import type { ImagePickerResult } from 'expo-image-picker'

export interface Photo {
  readonly fileName: string
  /** In this format, "image/jpeg" or "image/png", a piece of it is saved. */
  readonly type: string
  readonly uri: string
  readonly height: number
  readonly width: number
}

/** The photo that the user has picked; none when he has changed his mind. */
export const pickedPhoto = ({ assets }: ImagePickerResult): Photo | undefined => {
  const [photo] = assets ?? []
  if (!photo) return undefined
  const { fileName, height, mimeType, uri, width } = photo
  if (!height || !width) throw new Error('This picture can’t be opened. Please choose another one.')
  // The other formats can be transparent, and PNG keeps that.
  const type = mimeType === 'image/jpeg' ? mimeType : 'image/png'
  return { fileName: fileName ?? '', height, type, uri, width }
}
