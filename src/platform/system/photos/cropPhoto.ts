import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { type Square, wholePixels } from './cropArea'
import type { Photo } from './pickedPhoto'

/** Cuts a square out of a photo and scales it; answers with the address of the new file. */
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
  // A whole photo takes some fifty megabytes, and the next one may be on its way.
  work.release()
  picture.release()
  return uri
}
