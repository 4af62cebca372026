import { getDeviceInfo } from '@/auth/deviceInfo'
import { base64Encode } from '@/platform/system/base64'

/** Device details by which the play service chooses streams. They are optional. */
export const describeDevice = async (): Promise<string | undefined> => {
  const told = await getDeviceInfo().catch(() => undefined)
  return told && base64Encode(JSON.stringify(told.deviceInfo))
}
