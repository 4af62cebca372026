import type { ComponentRef } from 'react'
import type { View } from 'react-native'
import type { Direction } from './focusLinks'

export type { Direction }

type FindNeighbour = (direction: Direction) => ComponentRef<typeof View> | null

const namesOf = (word: string) => [
  `Arrow${word}`,
  `GamepadDPad${word}`,
  `GamepadLeftThumbstick${word}`,
]

const DIRECTIONS = new Map<string, Direction>(
  (
    [
      ['Down', 'down'],
      ['Left', 'left'],
      ['Right', 'right'],
      ['Up', 'up'],
    ] as const
  ).flatMap(([word, direction]) => namesOf(word).map((key) => [key, direction] as const)),
)

/** A browser doesn't lead from one view to the next by itself. */
export const focusLinks = (find: FindNeighbour): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    const direction = DIRECTIONS.get(event.key)
    if (!direction) return
    event.preventDefault()
    find(direction)?.focus()
  },
})
