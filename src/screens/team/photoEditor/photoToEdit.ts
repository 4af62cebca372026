import type { PickedFile } from '@/platform/network/multipartForm'
import { decimal, textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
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
export const photoToEdit = (params: unknown): PhotoToEdit => {
  const { height, onSubmit, width } = recordAt(params)
  const { name, type, uri } = recordAt(params, 'image')
  const image = { fileName: textOrEmpty(name), type: textOrEmpty(type), uri: textOrEmpty(uri) }
  return {
    onSubmit: isSubmit(onSubmit) ? onSubmit : undefined,
    photo: { height: decimal(height) ?? 0, image: getImageFile(image), width: decimal(width) ?? 0 },
  }
}
