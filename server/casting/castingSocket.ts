import type { FastifyRequest } from 'fastify'
import type { WebSocket } from 'ws'
import { CASTING_LINE } from '@/platform/services/casting/messages'
import { isRecord } from '@/util/values'
import type { LineFaults } from '../faults/lineFaults'
import { createFields, readJson } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { CastEnd, Televisions } from './televisions'

/** In milliseconds. Both ends take a line that is silent for longer to be lost. */
const BEAT = 2500

/** What a browser says when its page has been closed. */
const GOING_AWAY = 1001

/** The league's end of every line to a television, and from who sends it something. */
export const createCastingSocket =
  (televisions: Televisions, faults: LineFaults) =>
  (socket: WebSocket, { log }: FastifyRequest) => {
    const send = (frame: object) => socket.send(JSON.stringify(frame))
    let end: CastEnd | undefined
    let isHeard = true
    const leave = (isForGood: boolean) => {
      clearInterval(beat)
      end?.leave(isForGood)
      end = undefined
    }
    const beat = setInterval(() => {
      if (!isHeard) return socket.terminate()
      isHeard = false
      socket.ping()
      send({ op: 'beat' })
    }, BEAT).unref()
    const endWatch = faults.watch({
      path: CASTING_LINE,
      cut: () => socket.terminate(),
      silence: () => {
        leave(false)
        socket.removeAllListeners('message')
      },
    })

    socket.on('pong', () => {
      isHeard = true
    })
    socket.on('message', (data) => {
      const frame = readJson(String(data))
      if (!isRecord(frame)) return
      const heard = { fields: createFields(frame), frame }
      try {
        if (end) end.hear(heard)
        else end = televisions.enter(send, heard)
      } catch (error) {
        // What was sent holds the user's tokens: nothing of it is for the log.
        if (!(error instanceof RequestError)) log.error(error)
        const isRefusal = error instanceof RequestError
        send({ message: isRefusal ? error.message : 'The league has a fault.', op: 'refused' })
        socket.close()
      }
    })
    socket.on('close', (code) => {
      endWatch()
      leave(code === GOING_AWAY)
    })
  }
