/*
 * Stands in for the app's socket by opening a connection inside the server and passing its events
 * on. `line` and `isWanted` together tell whether it is connecting, open or given up.
 */
import type { FastifyInstance } from 'fastify'
import type { openSocket } from '@/platform/network/webSocket'

type Line = Awaited<ReturnType<FastifyInstance['injectWS']>>

/** Replaces `openSocket`: connects the app to the local league's draft server without a network. */
export const callDraftServer =
  (server: FastifyInstance): typeof openSocket =>
  (_address, events) => {
    let line: Line | undefined
    let isWanted = true
    server.injectWS('/').then((opened) => {
      // The app may close before the connection is there. It is then ended at once, and no event
      // is sent.
      if (!isWanted) {
        opened.terminate()
        return
      }
      line = opened
      opened.on('message', (text) => isWanted && events.onMessage(String(text)))
      opened.on('close', (code, reason) => {
        if (isWanted) events.onClose({ code, reason: String(reason) })
      })
      events.onOpen()
    })
    return {
      isConnecting: () => isWanted && !line,
      // Without a line both sides of the comparison are undefined and thus equal, so the second
      // condition is needed.
      isOpen: () => line?.readyState === line?.OPEN && line !== undefined,
      send: (text) => line?.send(text),
      close: () => {
        // Cleared before the line is ended, so that the app gets no `onClose` for a close of its
        // own.
        isWanted = false
        line?.terminate()
      },
    }
  }
