import type { Due } from '../leagues/due'
import type { Random } from '../season/random'
import type { Player } from '../season/types'
import type { Seats } from './seats'

// What managers write while they draft. "{player}" stands for whoever was taken last.

const BEFORE = [
  'Good luck, everybody.',
  'Snacks: check. List: check. Plan: none.',
  'May your first pick stay healthy.',
]

const AFTER_PICK = [
  '{player}! I had him next.',
  'Nice pick.',
  '{player}, really? Bold.',
  'That one hurts.',
  'There goes my whole plan.',
  'I would have waited a round for {player}.',
  'Steal of the draft so far.',
  'Somebody always takes {player} before me.',
  'Well, I did not see that coming.',
  'My list is getting short.',
]

const ANSWERS = {
  question: [
    'Ask me again after my next pick.',
    'Yes. Or no. I have to look at my list.',
    'Nice try. I tell nobody whom I want.',
  ],
  remark: [
    'Ha!',
    'We will see in December.',
    'Noted.',
    'Less talk, more picks.',
    'You and me both.',
  ],
}

/** Nothing is said again before everything else was. */
const shuffled = (random: Random, lines: readonly string[]) => {
  let left: string[] = []
  return () => {
    if (left.length === 0) left = random.shuffle(lines)
    return left.pop() ?? ''
  }
}

interface Table {
  readonly random: Random
  readonly seats: Seats
  readonly plan: (due: Due) => void
  /** How long somebody takes to write, in milliseconds. */
  readonly delay: () => number
}

/** What the invented managers write, if there is anybody to read it. */
export const createSmallTalk = ({ delay, plan, random, seats }: Table) => {
  const chat = (from: number, message: string, besides = '') => {
    const speakers = seats.all.filter(
      ({ hasCome, teamId, visitors }) => hasCome && visitors.size === 0 && teamId !== besides,
    )
    if (speakers.length === 0 || !seats.hasVisitors()) return
    const { teamId } = random.pick(speakers)
    plan({ at: from + delay(), happen: () => seats.say(teamId, message) })
  }
  const remarks = shuffled(random, AFTER_PICK)
  const answers = {
    question: shuffled(random, ANSWERS.question),
    remark: shuffled(random, ANSWERS.remark),
  }
  return {
    greet: (at: number) => chat(at, random.pick(BEFORE)),
    /** Somebody else has taken him. */
    remark: (at: number, { lastName }: Player, teamId: string) => {
      if (!random.chance(0.12)) return
      chat(
        at,
        remarks().replace('{player}', () => lastName),
        teamId,
      )
    },
    answer: (at: number, message: string, teamId: string) => {
      if (!random.chance(0.6)) return
      chat(at, answers[message.includes('?') ? 'question' : 'remark'](), teamId)
    },
  }
}
