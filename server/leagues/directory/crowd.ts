import { range } from '@/util/values'
import { createNames, nameOf } from '../../season/people'
import { createRandom, type Random, uuidOf } from '../../season/random'
import type { Person } from '../../season/types'

const FIRST_USER_ID = 30001
/** A prime number, so that `some` picks nobody twice, whatever its step is. */
const SIZE = 401

/** Invented managers, such as those in the directory's leagues. Names are made up when needed. */
export const createCrowd = (seed: number) => {
  const userIds = range(FIRST_USER_ID, FIRST_USER_ID + SIZE - 1).map(String)
  let people: ReadonlyMap<string, Person> | undefined

  const introduce = () => {
    const nextName = createNames(createRandom(seed, 'crowd'))
    return new Map(
      userIds.map((userId) => {
        const name = nextName()
        const email = `${name.firstName}.${name.lastName}@strangers.test`.toLowerCase()
        const gigyaUID = uuidOf(`stranger ${userId}`).replaceAll('-', '')
        return [userId, { gigyaUID, userId, name: nameOf(name), email, isAdministrator: false }]
      }),
    )
  }

  return {
    userIds,
    person: (userId: string): Person | undefined => {
      people ??= introduce()
      return people.get(userId)
    },
    find: (email: string): Person | undefined => {
      people ??= introduce()
      return [...people.values()].find((person) => person.email === email.trim().toLowerCase())
    },
    /** Returns the user ids of `count` different managers. */
    some: (random: Random, count: number): string[] => {
      const [first, step] = [random.integer(0, SIZE - 1), random.integer(1, SIZE - 1)]
      return range(0, count - 1).flatMap((place) => userIds[(first + place * step) % SIZE] ?? [])
    },
  }
}

export type Crowd = ReturnType<typeof createCrowd>
