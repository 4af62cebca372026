import { randomUUID } from 'node:crypto'
import { RequestError } from '../http/RequestError'

const LARGEST = 5 * 1024 * 1024

/** File type → the bytes that its files start with. The type that a client names isn't trusted. */
const KINDS = [
  { type: 'image/png', start: '89504e47' },
  { type: 'image/jpeg', start: 'ffd8ff' },
] as const

export interface Picture {
  readonly type: string
  readonly bytes: Buffer
}

/** Pictures that managers have uploaded. */
export const createUploads = () => {
  const pictures = new Map<string, Picture>()

  return {
    find: (id: string) => pictures.get(id),
    /** Resolves with the picture's address. */
    keep: async (file: Blob) => {
      const bytes = Buffer.from(await file.arrayBuffer())
      const kind = KINDS.find(({ start }) => bytes.toString('hex', 0, 4).startsWith(start))
      if (!kind || bytes.length > LARGEST) {
        throw new RequestError(400, 'logoImage', 'Choose a PNG or JPEG picture of up to 5 MB.')
      }
      // Devices keep pictures by address, also while the server restarts.
      const id = randomUUID()
      pictures.set(id, { type: kind.type, bytes })
      return `/pictures/uploads/${id}`
    },
  }
}

export type Uploads = ReturnType<typeof createUploads>
