import { Image } from 'react-native'

interface Size {
  readonly height: number
  readonly width: number
}

/** The size of a remote picture, in pixels. */
export const pictureSize = (uri: string): Promise<Size> =>
  new Promise((resolve, reject) => {
    Image.getSize(
      uri,
      (width, height) => resolve({ height, width }),
      () => reject(new Error('The picture could not be loaded')),
    )
  })
