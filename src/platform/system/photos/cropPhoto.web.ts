/*
 * Crops a photo in the browser: the picture is loaded from its address, the square is fitted to
 * whole pixels, and `drawnPicture` draws that part at the wanted size into a new file.
 */
import { type Square, wholePixels } from './cropArea'
import { drawnPicture } from './drawnPicture'
import type { Photo } from './pickedPhoto'

export const cropPhoto = async (
  photo: Omit<Photo, 'fileName'>,
  square: Square,
  size: number,
): Promise<string> => {
  const picture = new Image()
  picture.src = photo.uri
  // Drawing needs the decoded picture. This rejects if the browser can't decode it.
  await picture.decode()
  const { side, x, y } = wholePixels(square, photo)
  const part = { height: side, width: side, x, y }
  return drawnPicture(picture, part, { height: size, width: size }, photo.type)
}
