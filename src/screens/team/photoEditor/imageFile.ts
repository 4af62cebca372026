import type { PickedFile } from '@/platform/network/multipartForm'

interface PickedImage {
  readonly fileName?: string | undefined
  /** The file's path on an Android device, if known. */
  readonly path?: string | undefined
  readonly type?: string | undefined
  readonly uri: string
}

/** A picked picture, ready to be sent to the server. */
export const getImageFile = ({ fileName, path, type, uri }: PickedImage): PickedFile => ({
  name: fileName || 'upload',
  type: type || 'jpeg',
  uri: path && uri.startsWith('content:') ? `file://${path}` : uri,
})
