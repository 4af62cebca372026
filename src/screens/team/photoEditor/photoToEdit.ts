import type { ParamsOf } from '@/navigation/withRouteParams'
import type { PickedFile } from '@/platform/network/multipartForm'
import { getImageFile } from './imageFile'
import type { PickedPhoto } from './pickPhoto'

type Submit = (image: PickedFile) => unknown

const isSubmit = (value: unknown): value is Submit => typeof value === 'function'

interface PhotoToEdit {
  /** Takes the logo. It is missing where a browser has loaded the page anew. */
  readonly onSubmit: Submit | undefined
  readonly photo: PickedPhoto
}

/** What the photo editor was opened with. */
export const photoToEdit = (params: ParamsOf<'photo-editor'>): PhotoToEdit => {
  const { height, image, onSubmit, width } = params
  const { name, type, uri } = image
  return {
    onSubmit: isSubmit(onSubmit) ? onSubmit : undefined,
    photo: { height, image: getImageFile({ fileName: name, type, uri }), width },
  }
}
