/*
 * Reads the device ID, the push notifications' user ID and the access token, and shows one of them
 * in a dialog that can copy it. `useIdentifiers` keeps the values for the card, which hands one to
 * `showIdentifier`. `isSecret` affects only the text on display: Copy takes the full value.
 */
import { useEffect, useState } from 'react'
import { getGUID } from '@/auth/guid'
import { PushNotifications } from '@/config/push/PushNotifications'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { copyText } from '@/platform/system/clipboard'
import { showDialog } from '@/platform/views/dialog'

const UNKNOWN = { deviceId: '', oneSignalUserId: '', qorToken: '' }

const readIdentifiers = async (): Promise<typeof UNKNOWN> => {
  const deviceId = getGUID()
  // A token that can't be read becomes `null`, so the two IDs are still returned. A rejection
  // further down fails the whole read instead.
  const token = await QORAPIConfig.getAuthToken().catch(() => null)
  const device = await PushNotifications.getDeviceState()
  return {
    deviceId,
    oneSignalUserId: device?.userId ?? '',
    qorToken: token?.accessToken ?? '',
  }
}

/** The device's ids and the user's token. Read once, when `DebugCard` appears. */
export const useIdentifiers = () => {
  const [identifiers, setIdentifiers] = useState(UNKNOWN)
  useEffect(() => {
    readIdentifiers().then(setIdentifiers, () => setIdentifiers(UNKNOWN))
  }, [])
  return identifiers
}

const copy = async (value: string) => {
  if (!value) return
  const hasCopied = await copyText(value).then(
    () => true,
    () => false,
  )
  showDialog({ title: hasCopied ? 'Copied to clipboard!' : 'Couldn’t copy the text' })
}

/**
 * With 4, `header.claims.signature` appears as twelve bullets and `ture`.
 */
const LAST_SHOWN = 4

/** Shows only the end of a token, so that it can be recognised but not used. */
const masked = (token: string) => token && `${'•'.repeat(12)}${token.slice(-LAST_SHOWN)}`

interface Identifier {
  readonly title: string
  readonly value: string
  readonly isSecret?: boolean
}

export const showIdentifier = ({ isSecret = false, title, value }: Identifier) =>
  showDialog({
    title,
    message: isSecret ? masked(value) : value,
    buttons: [
      { text: 'Copy', onPress: () => copy(value) },
      { text: 'Cancel', style: 'cancel' },
    ],
  })
