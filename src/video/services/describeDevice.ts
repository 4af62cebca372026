import { getDeviceInfo } from '@/auth/deviceInfo'
import { base64Encode } from '@/platform/system/base64'

/** What streams are chosen by; they are found without it, too. */
export const describeDevice = async (): Promise<string | undefined> => {
  const told = await getDeviceInfo().catch(() => undefined)
  return told && base64Encode(JSON.stringify(told.deviceInfo))
}
