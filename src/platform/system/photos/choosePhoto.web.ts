import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker'
import type { PhotoSource } from './choosePhoto'
import { type Photo, pickedPhoto, refusePhoto } from './pickedPhoto'
import { openWebcam, takeWithWebcam } from './webcam'

/** Browsers ask by themselves when the camera opens. */
export const askForCamera = async (): Promise<boolean> => true

/** The library fails for a file that is neither a picture nor a video. */
const chooseFile = async (open: typeof launchImageLibraryAsync) =>
  pickedPhoto(await open().catch(refusePhoto))

export const choosePhoto = async (source: PhotoSource): Promise<Photo | undefined> => {
  if (source === 'library') return chooseFile(launchImageLibraryAsync)
  const webcam = await openWebcam()
  return webcam ? takeWithWebcam(webcam) : chooseFile(launchCameraAsync)
}
