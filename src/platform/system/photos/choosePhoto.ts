import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'
import { type Photo, pickedPhoto } from './pickedPhoto'

const OPEN = { camera: launchCameraAsync, library: launchImageLibraryAsync }

export type PhotoSource = keyof typeof OPEN

export const askForCamera = async (): Promise<boolean> =>
  (await requestCameraPermissionsAsync()).granted

/** Resolves with `undefined` if the user cancels. */
export const choosePhoto = async (source: PhotoSource): Promise<Photo | undefined> =>
  pickedPhoto(await OPEN[source]())
