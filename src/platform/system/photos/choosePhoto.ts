import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'
import { type Photo, pickedPhoto } from './pickedPhoto'

const OPEN = { camera: launchCameraAsync, library: launchImageLibraryAsync }

export type PhotoSource = keyof typeof OPEN

/** Whether the user lets the app use the camera. */
export const askForCamera = async (): Promise<boolean> =>
  (await requestCameraPermissionsAsync()).granted

/** One photo, or none when the user changes his mind. Rejects with what to tell him. */
export const choosePhoto = async (source: PhotoSource): Promise<Photo | undefined> =>
  pickedPhoto(await OPEN[source]())
