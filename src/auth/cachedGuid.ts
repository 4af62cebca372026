import { syncStorage } from '@/platform/storage/storage'
import { GUID_STORAGE_KEY, getGUID as readGUID } from './guid'

let guid = ''

/** The device's id, read from storage once. */
export const getGUID = (key?: string) => {
  guid ||= readGUID(key)
  return guid
}

/** Stores a new device id. If `getGUID` has read the old one, it returns that until a restart. */
export const _setGUID = (value?: string) => {
  if (value) syncStorage.setItem(GUID_STORAGE_KEY, value)
}
