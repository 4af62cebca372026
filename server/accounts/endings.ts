import { appendFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs'
import path from 'node:path'

interface Ending {
  /** A session ends once, all sessions of a user at each new password. */
  readonly times: number
  /** The ids of the user's sessions that outlived the last time. */
  readonly keptIds: readonly string[]
}

const NONE: Ending = { times: 0, keptIds: [] }

/**
 * Knows which sessions have ended, by their ids, and by a user's id if all of theirs have. With a
 * `file`, they are still ended after a restart. Several leagues can use it at the same time, so each
 * ending adds a line.
 */
export const createEndings = (file?: string) => {
  const endings = new Map<string, Ending>()
  const of = (id: string) => endings.get(id) ?? NONE
  const note = ([id = '', ...keptIds]: readonly string[]) =>
    endings.set(id, { times: of(id).times + 1, keptIds })
  const lines = file && existsSync(file) ? readFileSync(file, 'utf8').trimEnd().split('\n') : []
  for (const line of lines) note(line.split(' '))

  return {
    of,
    add: (id: string, keptIds: readonly string[] = []) => {
      const line = [id, ...keptIds]
      note(line)
      if (!file) return
      mkdirSync(path.dirname(file), { recursive: true })
      appendFileSync(file, `${line.join(' ')}\n`)
    },
  }
}

export type Endings = ReturnType<typeof createEndings>
