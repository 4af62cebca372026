import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { type Square, wholePixels } from './cropArea'
import type { Photo } from './pickedPhoto'

/** Crops a photo to a square and scales it. Resolves with the new file's address. */
export const cropPhoto = async (
  photo: Omit<Photo, 'fileName'>,
  square: Square,
  size: number,
): Promise<string> => {
  const { side, x, y } = wholePixels(square, photo)
  const work = ImageManipulator.manipulate(photo.uri)
    .crop({ height: side, originX: x, originY: y, width: side })
    .resize({ height: size, width: size })
  const picture = await work.renderAsync()
  const format = photo.type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG
  const { uri } = await picture.saveAsync({ compress: 0.9, format })
  // Frees some fifty megabytes before the next photo.
  work.release()
  picture.release()
  return uri
}
