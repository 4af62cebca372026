/*
 * Lets invented managers seem to chat by planning their lines for a little later. Greetings,
 * remarks and answers each choose a line and hand it to `chat`, which picks the speaker at once
 * but sends nothing itself. The message goes out when the planned due happens. Remarks and answers
 * depend on chance first, and each draws from its own shuffled supply, which lasts as long as the
 * object.
 */
import type { Due } from '../leagues/due'
import type { Random } from '../season/random'
import type { Player } from '../season/types'
import type { Delays } from './delays'
import { isOnline, type Seat, type Seats } from './seats'

// Chat messages of the invented managers. "{player}" stands for the player who was just drafted.

const BEFORE = [
  'Good luck, everyone.',
  'Snacks: check. List: check. Plan: none.',
  'May your first pick stay healthy.',
]

/**
 * Use "{player}" at most once in a line, since only the first is replaced.
 */
const AFTER_PICK = [
  '{player}! That was my next pick.',
  'Nice pick.',
  '{player}, really? Bold.',
  'That one hurts.',
  'There goes my whole plan.',
  'I would’ve waited a round for {player}.',
  'Steal of the draft so far.',
  'Someone always takes {player} before me.',
  'Well, I didn’t see that coming.',
  'My list is getting short.',
]

const ANSWERS = {
  question: [
    'Ask me again after my next pick.',
    'Yes. Or no. Let me check my list.',
    'Nice try. I’m not telling anyone who I want.',
  ],
  remark: ['Ha!', 'We’ll see in December.', 'Noted.', 'Less talk, more picks.', 'You and me both.'],
}

/** Each line comes once before any is repeated. */
const shuffled = (random: Random, lines: readonly string[]) => {
  // Starts empty, so the first call shuffles. The last line of one round can also open the next.
  let left: string[] = []
  return () => {
    if (left.length === 0) left = random.shuffle(lines)
    return left.pop() ?? ''
  }
}

interface DraftRoom {
  readonly delay: Delays
  readonly plan: (due: Due) => void
  readonly random: Random
  readonly seats: Seats
}

/** The invented managers chat only while a user is in the draft room. */
export const createSmallTalk = ({ delay, plan, random, seats }: DraftRoom) => {
  // Being online without a device is possible only for an invented manager who has arrived.
  const canTalk = (seat: Seat) => isOnline(seat) && seat.visitors.size === 0
  const chat = (from: number, message: string, besides = '') => {
    const speakers = seats.all.filter((seat) => canTalk(seat) && seat.teamId !== besides)
    if (speakers.length === 0 || !seats.hasVisitors()) return
    const speaker = random.pick(speakers)
    const happen = () => {
      // Checked again because a user may have entered this seat during the delay. The line is then
      // dropped, not passed to another team.
      if (canTalk(speaker)) seats.chat(speaker.teamId, message)
    }
    plan({ at: from + delay('chat'), happen })
  }
  const remarks = shuffled(random, AFTER_PICK)
  const answers = {
    question: shuffled(random, ANSWERS.question),
    remark: shuffled(random, ANSWERS.remark),
  }
  return {
    greet: (at: number) => chat(at, random.pick(BEFORE)),
    /** `teamId` has drafted the player; another team may comment. */
    remark: (at: number, { lastName }: Player, teamId: string) => {
      // About 12 of 100 picks get past this. Rolling first keeps the others from using up lines.
      if (!random.chance(0.12)) return
      // The name comes from a function because `replace` would treat "$&" in a plain string
      // specially.
      chat(
        at,
        remarks().replace('{player}', () => lastName),
        teamId,
      )
    },
    answer: (at: number, message: string, teamId: string) => {
      if (!random.chance(0.6)) return
      // A question mark anywhere is enough: "Really? Wow." gets an answer for questions.
      chat(at, answers[message.includes('?') ? 'question' : 'remark'](), teamId)
    },
  }
}

export type SmallTalk = ReturnType<typeof createSmallTalk>
