import { syncStorage } from '@/platform/storage/storage'
import { generateGUID } from '@/util/guid'

export const GUID_STORAGE_KEY = 'qor.login.guid'

/** The device's id for the league's services. Created at the first launch. */
export const getGUID = (key = GUID_STORAGE_KEY) => {
  const stored = syncStorage.getItem(key)
  if (stored) return stored
  const guid = generateGUID()
  syncStorage.setItem(key, guid)
  return guid
}
