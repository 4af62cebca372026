import { textOrEmpty } from '@/util/conversions'
import { serverOrigin } from '../../network/server'
import { buildSetting } from '../../system/buildSettings'
import { CastLine } from './CastLine'
import { CASTING_LINE } from './messages'
import { sessionsToLeave } from './sessionsToLeave'

export const lineAddress = () =>
  `${buildSetting('EXPO_PUBLIC_CAST_SERVICE', serverOrigin()).replace(/^http/, 'ws')}${CASTING_LINE}`

/** A connection of its own, because the user may have signed out. */
const line = new CastLine({
  address: lineAddress,
  greet: async () => {
    const [session = ''] = sessionsToLeave.get().split(' ')
    // Another tab has been faster.
    if (!session) line.close()
    return { op: 'leave', session }
  },
  onFrame: ({ op, session }) => {
    if (op === 'beat') return
    line.close()
    if (op !== 'left') return
    sessionsToLeave.remove(textOrEmpty(session))
    leaveTelevisions()
  },
  onLost: () => undefined,
})

/** Stops what the user has left on televisions, as soon as their server can be reached. */
export const leaveTelevisions = (): void => {
  if (sessionsToLeave.get()) line.open()
}
