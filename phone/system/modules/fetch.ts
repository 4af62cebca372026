/*
 * Carries Expo's `fetch` over messages. `start` stores a callback in `waiting` under a new number
 * and sends the request; `answerRequest` later calls it, which fills in the response and settles
 * the promise. The body stays a string of byte characters until one of the response's methods
 * converts it.
 */
import type { Reply, RequestInit } from '../../messages'
import { tell } from '../line'
import { ownWork } from '../ownWork'
import { SharedObject } from './expoCore'

const waiting = new Map<number, (reply: Reply | null) => void>()
let newest = 0

/** Ends a request; null means that it failed. */
export const answerRequest = (request: number, reply: Reply | null) => {
  // Only the first answer counts: a reply that comes after `cancel` finds no callback.
  waiting.get(request)?.(reply)
  waiting.delete(request)
}

const toBytes = (characters: string) =>
  Uint8Array.from({ length: characters.length }, (_, at) => characters.charCodeAt(at))

const toCharacters = (bytes: Uint8Array) =>
  Array.from(bytes, (byte) => String.fromCharCode(byte)).join('')

class NativeResponse extends SharedObject {
  reply: Reply | undefined
  bodyUsed = false

  get _rawHeaders() {
    return this.reply?.headers
  }
  get redirected() {
    return this.reply?.redirected
  }
  get status() {
    return this.reply?.status
  }
  get statusText() {
    return this.reply?.statusText
  }
  get url() {
    return this.reply?.url
  }

  async arrayBuffer() {
    return ownWork(() => toBytes(this.read()).buffer)
  }
  async startStreaming() {
    return ownWork(() => toBytes(this.read()))
  }
  async text() {
    // `escape` writes each byte as `%XX`, and `decodeURIComponent` reads those as UTF-8: the bytes
    // C3 A9 become `%C3%A9` and then "é".
    return ownWork(() => decodeURIComponent(escape(this.read())))
  }

  private read() {
    this.bodyUsed = true
    return this.reply?.bytes ?? ''
  }
}

class NativeRequest extends SharedObject {
  private id = 0

  constructor(private readonly response: NativeResponse) {
    super()
  }

  start(url: string, init: RequestInit, body: Uint8Array | null) {
    newest += 1
    this.id = newest
    return new Promise<void>((resolve, reject) => {
      waiting.set(this.id, (reply) => {
        if (!reply) return reject(new Error('Unable to resolve host'))
        this.response.reply = reply
        resolve()
      })
      // A null body stays null, while an empty array is truthy and becomes an empty string.
      tell('request', this.id, url, init, body && toCharacters(body))
    })
  }

  cancel() {
    // Before `start`, the id is 0, which no request gets, so this does nothing.
    answerRequest(this.id, null)
  }
}

export const expoFetch = { NativeRequest, NativeResponse }
