import { createQueue, pause, timeout } from '@/util/coordination'
import { generateGUID } from '@/util/guid'
import { SessionStorage } from '../storage/sessionStorage'
import type { HttpReply, HttpRequest } from './http'

/** Request header: names a change, so that a server that gets it again doesn't act twice. */
const CHANGE_ID = 'Idempotency-Key'
/** Reply header: for how many seconds the server remembers changes and its answers to them. */
const MEMORY = 'Remembers-Changes'

/** In ms, before each further try. */
const PAUSES = [1000, 2000, 5000]

/**
 * Time for an answer, in ms. After that, the change is sent again, and the first answer to arrive
 * counts. Forms have pictures, which take long on a slow network.
 */
const PATIENCE = { form: 30_000, text: 10_000 }

type Send = (url: string, request: HttpRequest) => Promise<HttpReply>

/** Origin of a server → for how long it remembers changes, in ms. */
const memories = new Map<string, number>()

const originOf = (url: string) => url.split('/', 3).join('/')

/** Learns from any reply whether its server remembers changes. */
export const learnMemory = ({ headers, url }: Pick<HttpReply, 'headers' | 'url'>) => {
  const seconds = Number(headers.get(MEMORY))
  if (seconds > 0) memories.set(originOf(url), seconds * 1000)
}

interface Change {
  readonly id: string
  readonly content: string
  readonly forgottenAt: number
  readonly isMessage: boolean
}

interface Subject {
  readonly name: string
  /** Changes wait for each other. Otherwise, a lost one could undo a newer one. */
  readonly inTurn: ReturnType<typeof createQueue>
  /** When the last change without an answer was given up. */
  lostAt?: number
  /** The newest change and all messages, until their answers arrive. */
  unanswered: readonly Change[]
}

const subjects = new Map<string, Subject>()

/** Changes whose addresses differ only in the last part have the same subject. */
const subjectOf = (url: string) => {
  const [path = ''] = url.split('?')
  const name = path.slice(0, path.lastIndexOf('/'))
  const known = subjects.get(name)
  if (known) return known
  const kept = SessionStorage.get(name)
  const unanswered = Array.isArray(kept) ? kept : []
  const subject: Subject = { inTurn: createQueue(), name, unanswered }
  subjects.set(name, subject)
  return subject
}

/** Browsers keep messages until the tab closes, in case the page is reloaded before the answer. */
const holdUnanswered = (subject: Subject, unanswered: readonly Change[]) => {
  subject.unanswered = unanswered
  SessionStorage.set(
    subject.name,
    unanswered.filter(({ isMessage }) => isMessage),
  )
}

/**
 * A change keeps its id if the user tries it again. After another change of the same subject it is a
 * new wish, since the other one may have taken it back. Nothing takes back a message.
 */
const nameChange = (
  subject: Subject,
  wish: Pick<Change, 'content' | 'isMessage'>,
  memory: number,
): Change => {
  const now = Date.now()
  const unanswered = subject.unanswered.filter(({ forgottenAt }) => now < forgottenAt)
  const change = unanswered.find(({ content }) => content === wish.content) ?? {
    ...wish,
    forgottenAt: now + memory,
    id: generateGUID(),
  }
  const messages = unanswered.filter((one) => one.isMessage && one !== change)
  holdUnanswered(subject, [...messages, change])
  return change
}

/** A server error or a refused token doesn't tell whether an earlier try has worked. */
const isAnswer = ({ status }: HttpReply) => status < 500 && status !== 401

/** A gateway answers like this if it can't tell whether the server behind it has acted. */
const isFromGateway = ({ status }: HttpReply) => status >= 502 && status <= 504

/** The reply to one try, or to the other if the first one doesn't tell what has become of the change. */
const eitherOf = (one: Promise<HttpReply>, other: Promise<HttpReply>) =>
  one.then(
    (reply) => (isAnswer(reply) ? reply : other),
    () => other,
  )

interface Tries {
  readonly endsAt: number
  readonly patience: number
  readonly pauses: readonly number[]
}

const sendUntilAnswered = async (
  send: (timeout: number) => Promise<HttpReply>,
  { endsAt, patience, pauses }: Tries,
): Promise<HttpReply> => {
  const [wait = Infinity, ...others] = pauses
  const reply = send(endsAt - Date.now())
  const isLost = await timeout(reply, patience).then(isFromGateway, () => true)
  if (!isLost || Date.now() + wait >= endsAt) return reply
  await pause(wait)
  const next = sendUntilAnswered(send, { endsAt, patience, pauses: others })
  return Promise.race([eitherOf(reply, next), eitherOf(next, reply)])
}

/**
 * Sends a change until its answer arrives. The change may have worked although its answer got lost, so
 * only a server that remembers changes gets it again.
 */
export const sendChange = (
  url: string,
  { isMessage = false, sender = '', ...request }: HttpRequest,
  send: Send,
): Promise<HttpReply> => {
  const subject = subjectOf(url)
  const memory = memories.get(originOf(url))
  if (!memory) return subject.inTurn(() => send(url, request))
  const { body, headers, method } = request
  const isForm = typeof body === 'object'
  // Forms can't be compared, so each one is a change of its own.
  const content = isForm ? generateGUID() : `${sender} ${method} ${url} ${body}`
  const change = nameChange(subject, { content, isMessage }, memory)
  const attempt: HttpRequest = { ...request, headers: { ...headers, [CHANGE_ID]: change.id } }
  const patience = isForm ? PATIENCE.form : PATIENCE.text
  const pressedAt = Date.now()
  return subject.inTurn(async () => {
    // If the server was out of reach during the wait, one more try is enough.
    const isOutOfReach = (subject.lostAt ?? 0) > pressedAt
    const endsAt = Date.now() + (isOutOfReach ? 1 : 3) * patience
    const tries = { endsAt, patience, pauses: isOutOfReach ? [] : PAUSES }
    try {
      const reply = await sendUntilAnswered(
        (time) => send(url, { ...attempt, timeout: time }),
        tries,
      )
      if (isAnswer(reply)) {
        holdUnanswered(
          subject,
          subject.unanswered.filter((one) => one !== change),
        )
      }
      if (isFromGateway(reply)) subject.lostAt = Date.now()
      return reply
    } catch (error) {
      subject.lostAt = Date.now()
      throw error
    }
  })
}
