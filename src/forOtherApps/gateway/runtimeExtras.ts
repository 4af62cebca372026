import type { HttpReply } from '@/platform/network/http'
import { doesExist } from '@/util/values'

export class VoidApiResponse {
  constructor(readonly raw: HttpReply) {}

  async value() {
    return undefined
  }
}

export class TextApiResponse {
  constructor(readonly raw: Pick<HttpReply, 'text'>) {}

  value() {
    return this.raw.text()
  }
}

export class BlobApiResponse {
  constructor(readonly raw: HttpReply) {}

  async value() {
    const { raw } = this
    if (raw.blob) return raw.blob()
    return new Blob([await raw.text()], { type: raw.headers.get('Content-Type') ?? '' })
  }
}

export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' } as const

export const exists = (json: Readonly<Record<string, unknown>>, key: string) => doesExist(json[key])

export const mapValues = <Value, Result>(
  record: Readonly<Record<string, Value>>,
  convert: (value: Value) => Result,
): Record<string, Result> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, convert(value)]))

export const canConsumeForm = (bodies: readonly { readonly contentType?: string }[]) =>
  bodies.some(({ contentType }) => contentType === 'multipart/form-data')
