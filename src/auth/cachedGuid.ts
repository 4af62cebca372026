import { syncStorage } from '@/platform/storage/storage'
import { GUID_STORAGE_KEY, getGUID as readGUID } from './guid'

let guid = ''

/** The device's id as it was first asked for since the app's start, for those who ask often. */
export const getGUID = (key?: string) => {
  guid ||= readGUID(key)
  return guid
}

/** Gives the device another id, from the next start on. */
export const _setGUID = (value?: string) => {
  if (value) syncStorage.setItem(GUID_STORAGE_KEY, value)
}
