import type { PickedFile } from '@/platform/network/multipartForm'
import { askForCamera, choosePhoto, type PhotoSource } from '@/platform/system/photos/choosePhoto'
import { textOfError } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import type { photoChoices } from '../editTeam/logoOptions'
import { getImageFile } from './imageFile'

/** A photo to crop. Its size is in pixels. */
export interface PickedPhoto {
  readonly height: number
  readonly image: PickedFile
  readonly width: number
}

export type PhotoOption = (typeof photoChoices)[number]['value']

const SOURCES: Readonly<Record<PhotoOption, PhotoSource>> = {
  'Choose From Library': 'library',
  'Take Photo': 'camera',
}

/** In ms. The list of options needs this long to close. */
const LIST_CLOSED = 100

/** Lets the user take or choose a photo. Resolves with `undefined` if they cancel or it fails. */
export const pickPhoto =
  (option: PhotoOption): AppThunk<Promise<PickedPhoto | undefined>> =>
  async (dispatch) => {
    const source = SOURCES[option]
    await new Promise((resolve) => setTimeout(resolve, LIST_CLOSED))
    try {
      if (source === 'camera' && !(await askForCamera())) {
        throw new Error('Camera permission denied')
      }
      const photo = await choosePhoto(source)
      if (!photo) return undefined
      const { height, width } = photo
      return { height, image: getImageFile(photo), width }
    } catch (error) {
      dispatch(showAlert({ message: textOfError(error), type: 'warning' }))
      return undefined
    }
  }
