import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'
import { valueAt } from '@/util/shapeRecord'
import { type Photo, pickedPhoto } from './pickedPhoto'

const NO_CAMERA = 'ERR_MISSING_ACTIVITY_TO_HANDLE_INTENT'

const openCamera = () =>
  launchCameraAsync().catch((error: unknown) => {
    throw valueAt(error, 'code') === NO_CAMERA ? new Error('This device has no camera.') : error
  })

const OPEN = { camera: openCamera, library: launchImageLibraryAsync }

export type PhotoSource = keyof typeof OPEN

export const askForCamera = async (): Promise<boolean> =>
  (await requestCameraPermissionsAsync()).granted

/** Resolves with `undefined` if the user cancels. */
export const choosePhoto = async (source: PhotoSource): Promise<Photo | undefined> =>
  pickedPhoto(await OPEN[source]())
