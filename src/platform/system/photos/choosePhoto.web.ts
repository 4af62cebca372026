import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker'
import type { PhotoSource } from './choosePhoto'
import { type Photo, pickedPhoto } from './pickedPhoto'
import { openWebcam, takeWithWebcam } from './webcam'

/** Browsers ask by themselves when the camera opens. */
export const askForCamera = async (): Promise<boolean> => true

export const choosePhoto = async (source: PhotoSource): Promise<Photo | undefined> => {
  if (source === 'library') return pickedPhoto(await launchImageLibraryAsync())
  const webcam = await openWebcam()
  return webcam ? takeWithWebcam(webcam) : pickedPhoto(await launchCameraAsync())
}
