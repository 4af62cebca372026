import type { ParamsOf } from '@/navigation/withRouteParams'
import type { PickedFile } from '@/platform/network/multipartForm'
import { getImageFile } from './imageFile'
import type { PickedPhoto } from './pickPhoto'

type Submit = (image: PickedFile) => unknown

const isSubmit = (value: unknown): value is Submit => typeof value === 'function'

interface PhotoToEdit {
  /** Saves the cropped photo as the team's logo. `undefined` after a reload in a browser. */
  readonly onSubmit: Submit | undefined
  readonly photo: PickedPhoto
}

/** Turns the photo editor's parameters into its props. */
export const photoToEdit = (params: ParamsOf<'photo-editor'>): PhotoToEdit => {
  const { height, image, onSubmit, width } = params
  const { name, type, uri } = image
  return {
    onSubmit: isSubmit(onSubmit) ? onSubmit : undefined,
    photo: { height, image: getImageFile({ fileName: name, type, uri }), width },
  }
}
