import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'
import { valueAt } from '@/util/shapeRecord'
import { type Photo, pickedPhoto, refusePhoto } from './pickedPhoto'

const NO_CAMERA = 'ERR_MISSING_ACTIVITY_TO_HANDLE_INTENT'

const OPEN = {
  camera: () =>
    launchCameraAsync().catch((error: unknown) => {
      throw valueAt(error, 'code') === NO_CAMERA ? new Error('This device has no camera.') : error
    }),
  // The library fails for a file that can't be read, such as a photo that isn't on the device.
  library: () => launchImageLibraryAsync().catch(refusePhoto),
}

export type PhotoSource = keyof typeof OPEN

export const askForCamera = async (): Promise<boolean> =>
  (await requestCameraPermissionsAsync()).granted

/** Resolves with `undefined` if the user cancels. */
export const choosePhoto = async (source: PhotoSource): Promise<Photo | undefined> =>
  pickedPhoto(await OPEN[source]())
