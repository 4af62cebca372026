import type { FastifyRequest } from 'fastify'
import type { WebSocket } from 'ws'
import { isRecord } from '@/util/values'
import type { SocketFaults } from '../faults/socketFaults'
import { createFields, readJson } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Leagues } from '../leagues/contract'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import { COMMANDS, MANAGERS_COMMANDS } from './commands'
import type { Frame, Visitor } from './seats'

/** In ms: how often devices get the server's time, since their own clocks can be wrong. */
const TIME_REPORT = 5000
/** In ms. Tests put the server's clock forward, so the timer can't wait until the next pick. */
const LONGEST_SLEEP = 1000

const isRefusal = (error: unknown): error is Error =>
  error instanceof LeagueRuleError || error instanceof RequestError

/** The draft server's side of each connection, and the timer that keeps drafts going. */
export const createDraftSocket = (leagues: Leagues, now: () => number, faults: SocketFaults) => {
  const { drafts } = leagues
  /** Visitor → closes their connection if they have lost their team. */
  const visitors = new Map<Visitor, () => void>()
  let alarm: ReturnType<typeof setTimeout> | undefined
  let reportedAt = 0

  const wake = () => {
    clearTimeout(alarm)
    leagues.settle()
    for (const turnOut of visitors.values()) turnOut()
    if (visitors.size === 0) return
    if (Math.abs(now() - reportedAt) >= TIME_REPORT) {
      reportedAt = now()
      for (const { send } of visitors.keys()) send({ op: 'time', value: reportedAt })
    }
    const next = drafts.next()?.at ?? Infinity
    alarm = setTimeout(wake, Math.min(LONGEST_SLEEP, Math.max(0, next - now())))
    alarm.unref()
  }

  return (socket: WebSocket, { log }: FastifyRequest) => {
    const visitor = {
      send: (frame: Frame) => socket.send(JSON.stringify(frame)),
      userId: '',
    }
    let admitted: ReturnType<typeof drafts.enter>

    const leave = () => {
      visitors.delete(visitor)
      if (!admitted) return
      const { pass, room } = admitted
      admitted = undefined
      room.leave(pass.teamId, visitor)
      drafts.tidy(room)
    }
    const turnOut = () => {
      if (!admitted || drafts.isValid(admitted.pass)) return
      leave()
      socket.close()
    }
    const endWatch = faults.watch({
      path: '/',
      cut: () => socket.terminate(),
      // The connection stays open but transmits nothing.
      silence: () => {
        leave()
        socket.removeAllListeners('message')
      },
    })

    const login = (fields: ReturnType<typeof createFields>) => {
      const found = drafts.enter(fields.text('authentication_token'))
      const { leagueId, teamId, userId } = found?.pass ?? {}
      // In a mock draft the app sends the team's id as the user's.
      const isOwn = [teamId, userId].includes(fields.text('user_id'))
      if (!found || !isOwn || leagueId !== fields.text('league_id')) {
        visitor.send({ op: 'error', message: 'You don’t have a team in this draft.' })
        socket.close()
        return
      }
      admitted = found
      visitor.userId = found.pass.userId
      visitors.set(visitor, turnOut)
      found.room.enter(found.pass.teamId, visitor)
    }

    const answer = (sent: unknown) => {
      if (!isRecord(sent)) return
      const fields = createFields(sent)
      const op = fields.maybe('op') ?? ''
      if (!admitted) {
        if (op === 'login') login(fields)
        return
      }
      const { pass, room } = admitted
      const isManager = room.league.managerUserIds.includes(pass.userId)
      if (Object.hasOwn(MANAGERS_COMMANDS, op) && !isManager) {
        throw new LeagueRuleError('notCommissioner', 'Only the commissioner can do this.')
      }
      const commands = { ...COMMANDS, ...MANAGERS_COMMANDS }
      const command = Object.hasOwn(commands, op) ? commands[op] : undefined
      if (!command) return
      room.endAbsence(pass.teamId)
      command({ fields, pass, room })
    }

    socket.on('message', (data) => {
      // Everything that was due before this message happens first.
      leagues.settle()
      turnOut()
      try {
        answer(readJson(String(data)))
      } catch (error) {
        if (!isRefusal(error)) log.error(error)
        const message = isRefusal(error)
          ? error.message
          : 'Something went wrong in the draft. Please try again.'
        visitor.send({ op: 'failure', message })
      }
      wake()
    })
    socket.on('close', () => {
      endWatch()
      leave()
    })
  }
}
