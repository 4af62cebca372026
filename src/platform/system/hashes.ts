import { hmac } from '@noble/hashes/hmac.js'
import { md5 as md5Bytes, sha1 } from '@noble/hashes/legacy.js'
import { sha256 as sha256Bytes } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { bytesToBase64 } from './base64'

// Import this file on demand: it adds 40 KB, which the first view doesn't need.

export const md5 = (text: string): string => bytesToHex(md5Bytes(utf8ToBytes(text)))

export const sha256 = (text: string): string => bytesToHex(sha256Bytes(utf8ToBytes(text)))

/** Returns Base64. */
export const hmacSha1 = (key: string, text: string): string =>
  bytesToBase64(hmac(sha1, utf8ToBytes(key), utf8ToBytes(text)))
