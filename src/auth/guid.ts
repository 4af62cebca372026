import { syncStorage } from '@/platform/storage/storage'

export const GUID_STORAGE_KEY = 'qor.login.guid'

/** A random UUID of version 4. */
export const generateGUID = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16)
    return (place === 'x' ? digit : (digit % 4) + 8).toString(16)
  })

/** The device's id for the league's services. Created at the first launch. */
export const getGUID = (key = GUID_STORAGE_KEY) => {
  const stored = syncStorage.getItem(key)
  if (stored) return stored
  const guid = generateGUID()
  syncStorage.setItem(key, guid)
  return guid
}
