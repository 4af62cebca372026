import type { PickedFile } from '@/platform/network/multipartForm'

interface PickedImage {
  readonly fileName?: string | undefined
  /** Where the picture lies on an Android device, if that is known. */
  readonly path?: string | undefined
  readonly type?: string | undefined
  readonly uri: string
}

/** A picked picture as the league takes it. */
export const getImageFile = ({ fileName, path, type, uri }: PickedImage): PickedFile => ({
  name: fileName || 'upload',
  type: type || 'jpeg',
  uri: path && uri.startsWith('content:') ? `file://${path}` : uri,
})
