/*
 * Makes hashes and Base64 from text, and reads Base64 back. Text always goes through its UTF-8
 * bytes, so letters outside Latin-1 work too.
 */
import { hmac } from '@noble/hashes/hmac.js'
import { md5 as md5Bytes, sha1 } from '@noble/hashes/legacy.js'
import { sha256 as sha256Bytes } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/**
 * `btoa` takes only characters up to 255, so each byte becomes one character.
 */
const bytesToBase64 = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))

export const md5 = (text: string): string => bytesToHex(md5Bytes(utf8ToBytes(text)))

export const sha256 = (text: string): string => bytesToHex(sha256Bytes(utf8ToBytes(text)))

/** As Base64 text. */
export const hmacSha1 = (key: string, text: string): string =>
  bytesToBase64(hmac(sha1, utf8ToBytes(key), utf8ToBytes(text)))

export const base64Encode = (text: string): string => bytesToBase64(utf8ToBytes(text))

/** Reads the form for addresses too, in which tokens are written. */
export const base64Decode = (text: string): string => {
  const bytes = atob(text.replaceAll('-', '+').replaceAll('_', '/'))
  // Lets `decodeURIComponent` read the bytes as UTF-8: c3 a9 becomes '%c3%a9', then 'é'. Bytes
  // that aren't UTF-8 throw.
  const escaped = Array.from(bytes, (byte) => byte.charCodeAt(0).toString(16).padStart(2, '0'))
  return decodeURIComponent(escaped.map((code) => `%${code}`).join(''))
}
