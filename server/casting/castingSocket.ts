import type { FastifyRequest } from 'fastify'
import type { WebSocket } from 'ws'
import { CASTING_LINE } from '@/platform/services/casting/messages'
import { isRecord } from '@/util/values'
import type { SocketFaults } from '../faults/socketFaults'
import { createFields, readJson } from '../http/fields'
import { SERVER_FAULT } from '../http/problems'
import { RequestError } from '../http/RequestError'
import type { CastEnd, Televisions } from './televisions'

/** In ms: how often a connection is checked. It is closed if it hasn't answered the last check. */
const BEAT = 2500

/** Code with which a browser closes the connection of a page that was closed. */
const GOING_AWAY = 1001

/** The server's side of each connection from a television or from an app that casts. */
export const createCastingSocket =
  (televisions: Televisions, faults: SocketFaults) =>
  (socket: WebSocket, { log }: FastifyRequest) => {
    const send = (frame: object) => socket.send(JSON.stringify(frame))
    let end: CastEnd | undefined
    let isHeard = true
    const leave = (isForGood: boolean) => {
      clearInterval(beat)
      end?.leave(isForGood)
      end = undefined
    }
    const refuse = (message: string) => {
      send({ message, op: 'refused' })
      socket.close()
    }
    /** Ends the connection of an app whose user has been signed out. */
    const isTurnedOut = () => {
      if (!end || end.isWelcome()) return false
      leave(false)
      refuse('Sign in again.')
      return true
    }
    const beat = setInterval(() => {
      if (!isHeard) return socket.terminate()
      if (isTurnedOut()) return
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
      if (isTurnedOut()) return
      try {
        if (end) end.hear(heard)
        else end = televisions.enter(send, heard)
      } catch (error) {
        // Messages aren't logged, because they can contain the user's tokens.
        if (!(error instanceof RequestError)) log.error(error)
        const { message } = error instanceof RequestError ? error : SERVER_FAULT
        refuse(message)
      }
    })
    socket.on('close', (code) => {
      endWatch()
      leave(code === GOING_AWAY)
    })
  }
