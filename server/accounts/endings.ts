import { appendFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs'
import path from 'node:path'

interface Ending {
  /** A session ends once, all sessions of a user at each new password. */
  readonly times: number
  /** The ids of the user's sessions that outlived the last time. */
  readonly keptIds: readonly string[]
}

interface Store {
  readonly file: string
  /** Called once, when an ending can't be written to the file. */
  readonly onFailure: (error: unknown) => void
}

const NONE: Ending = { times: 0, keptIds: [] }

const linesOf = ({ file }: Store) =>
  existsSync(file) ? readFileSync(file, 'utf8').trimEnd().split('\n') : []

/**
 * Knows which sessions have ended, by their ids, and by a user's id if all of theirs have. With a
 * `store`, they are still ended after a restart. Several leagues can use its file at the same time,
 * so each ending adds a line.
 */
export const createEndings = (store?: Store) => {
  const endings = new Map<string, Ending>()
  const of = (id: string) => endings.get(id) ?? NONE
  const note = ([id = '', ...keptIds]: readonly string[]) =>
    endings.set(id, { times: of(id).times + 1, keptIds })
  for (const line of store ? linesOf(store) : []) note(line.split(' '))

  let hasFailed = false
  const write = ({ file, onFailure }: Store, line: string) => {
    try {
      mkdirSync(path.dirname(file), { recursive: true })
      appendFileSync(file, `${line}\n`)
    } catch (error) {
      if (!hasFailed) onFailure(error)
      hasFailed = true
    }
  }

  return {
    of,
    add: (id: string, keptIds: readonly string[] = []) => {
      const ids = [id, ...keptIds]
      note(ids)
      if (store) write(store, ids.join(' '))
    },
  }
}

export type Endings = ReturnType<typeof createEndings>
