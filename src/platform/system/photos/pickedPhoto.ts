import type { ImagePickerResult } from 'expo-image-picker'

export interface Photo {
  readonly fileName: string
  /** Format for the cropped photo: "image/jpeg" or "image/png". */
  readonly type: string
  readonly uri: string
  readonly height: number
  readonly width: number
}

export const refusePhoto = (cause?: unknown): never => {
  throw new Error('This photo can’t be opened. Please choose another one.', { cause })
}

/** The picked photo; `undefined` if the user has cancelled. */
export const pickedPhoto = ({ assets }: ImagePickerResult): Photo | undefined => {
  const [photo] = assets ?? []
  if (!photo) return undefined
  const { fileName, height, mimeType, uri, width } = photo
  // Browsers also offer other files. Android gives -1 for a picture that it can't decode.
  if (photo.type === 'video' || !(height > 0 && width > 0)) return refusePhoto()
  // Other formats can be transparent, which PNG preserves.
  const type = mimeType === 'image/jpeg' ? mimeType : 'image/png'
  return { fileName: fileName ?? '', height, type, uri, width }
}
