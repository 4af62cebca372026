/*
 * Turns passwords into salted scrypt keys and checks a password by deriving its key again with the
 * stored salt.
 */
import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'

const derive = promisify<string, Buffer, number, Buffer>(scrypt)
const KEY_BYTES = 32

export interface PasswordHash {
  readonly salt: Buffer
  readonly key: Buffer
}

export const hashPassword = async (password: string): Promise<PasswordHash> => {
  const salt = randomBytes(16)
  return { salt, key: await derive(password, salt, KEY_BYTES) }
}

/**
 * `timingSafeEqual` throws if the lengths differ, so stored keys must have `KEY_BYTES` bytes.
 */
export const isPassword = async (password: string, { salt, key }: PasswordHash) =>
  timingSafeEqual(await derive(password, salt, KEY_BYTES), key)
