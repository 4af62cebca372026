/*
 * Checks what a move between two slots does, as a table of source, target and effect. `move`
 * builds the two slots and a bench that is filled up to a given number, then asks
 * `getTeamRosterDisplacement`. The first table leaves room on the team, and the second repeats six
 * of its moves without room.
 */
import { placeOf, type SlotId, sampleSettings } from '@/testing/league/sampleRoster'
import { getTeamRosterDisplacement } from './displacement'

/**
 * The position decides whether a player fits a starter slot, and `isReserveStatus` whether the
 * player can go to the reserve.
 */
const players = {
  passer: { playerId: 'passer', position: 'QB' },
  back: { playerId: 'back', position: 'RB' },
  other: { playerId: 'other', position: 'RB' },
  catcher: { playerId: 'catcher', position: 'WR' },
  hurtBack: { playerId: 'hurtBack', position: 'RB', isReserveStatus: true },
  hurtPasser: { playerId: 'hurtPasser', position: 'QB', isReserveStatus: true },
}

/**
 * An empty text stands for an empty slot.
 */
type Place = readonly [SlotId, keyof typeof players | '']

const [QB, RB, FLEX, BENCH, RESERVE] = [1, 2, 5, 20, 21] as const

/**
 * The two slots of the move aren't part of `teamRoster`, so `filledPlaces` alone decides whether
 * there is room: three leave some, six don't.
 */
const move = ([from, mover]: Place, [to, mate]: Place, filledPlaces = 3) => {
  const full = Array.from({ length: filledPlaces }, (_, index) => placeOf(BENCH, `p${index}`))
  return getTeamRosterDisplacement({
    leagueSettings: sampleSettings(),
    playerState: { players },
    sourceSlot: placeOf(from, mover),
    targetSlot: placeOf(to, mate),
    teamRoster: { bench: full, reserve: [], starters: [] },
  })
}

// For example, "back" can play in FLEX but "catcher" can't play in RB. A swap is therefore
// impossible, and "catcher" is bumped when "back" moves there.
test.each<[Place, Place, string]>([
  [[RB, 'back'], [FLEX, ''], 'FILL'],
  [[RB, 'back'], [FLEX, 'other'], 'SWAP'],
  [[FLEX, ''], [RB, 'back'], 'SWAP'],
  [[RB, 'back'], [FLEX, 'catcher'], 'BUMP_TARGET'],
  [[FLEX, 'catcher'], [RB, 'back'], 'BUMP_SOURCE'],
  [[QB, 'passer'], [RB, 'back'], 'NONE'],
  [[RB, 'back'], [BENCH, ''], 'FILL'],
  [[RB, 'back'], [BENCH, 'other'], 'SWAP'],
  [[RB, 'back'], [BENCH, 'catcher'], 'NONE'],
  [[BENCH, ''], [RB, 'back'], 'FILL'],
  [[BENCH, 'other'], [RB, 'back'], 'SWAP'],
  [[BENCH, 'catcher'], [RB, ''], 'NONE'],
  [[RB, 'hurtBack'], [RESERVE, ''], 'FILL'],
  [[RB, 'hurtBack'], [RESERVE, 'other'], 'SWAP'],
  [[RB, 'hurtBack'], [RESERVE, 'hurtPasser'], 'BUMP_TARGET'],
  [[RB, 'back'], [RESERVE, 'hurtBack'], 'BUMP_SOURCE'],
  [[RB, 'back'], [RESERVE, ''], 'NONE'],
  [[RB, ''], [RESERVE, 'hurtBack'], 'FILL'],
  [[RESERVE, ''], [RB, 'hurtBack'], 'FILL'],
  [[RESERVE, 'other'], [RB, 'hurtBack'], 'SWAP'],
  [[RESERVE, 'hurtPasser'], [RB, 'hurtBack'], 'BUMP_SOURCE'],
  [[RESERVE, 'hurtBack'], [RB, 'back'], 'BUMP_TARGET'],
  [[RESERVE, 'hurtBack'], [RB, ''], 'FILL'],
  [[BENCH, 'hurtBack'], [RESERVE, ''], 'FILL'],
  [[BENCH, 'hurtBack'], [RESERVE, 'hurtPasser'], 'SWAP'],
  [[BENCH, 'back'], [RESERVE, ''], 'NONE'],
  [[BENCH, ''], [RESERVE, 'hurtBack'], 'FILL'],
  [[RESERVE, 'back'], [BENCH, 'hurtBack'], 'SWAP'],
  [[RESERVE, 'hurtBack'], [BENCH, ''], 'FILL'],
  [[RESERVE, 'hurtBack'], [RESERVE, ''], 'FILL'],
  [[BENCH, 'back'], [BENCH, 'other'], 'NONE'],
  [[RB, ''], [FLEX, ''], 'NONE'],
  [[RB, 'back'], [FLEX, 'back'], 'NONE'],
])('moving [slot id, player] %s to %s has the effect %s', (source, target, displacement) => {
  // The last three rows end in NONE for different reasons: no rules exist for bench to bench,
  // while two empty slots or the same player twice stop the search before the rules.
  expect(move(source, target)).toBe(displacement)
})

// In each of these moves a player leaves the reserve and nobody enters it, so the team needs one
// more place outside it. With three filled places the same moves are possible.
test.each<[Place, Place]>([
  [
    [RB, 'back'],
    [RESERVE, 'hurtBack'],
  ],
  [
    [RB, ''],
    [RESERVE, 'hurtBack'],
  ],
  [
    [RESERVE, 'hurtBack'],
    [RB, 'back'],
  ],
  [
    [RESERVE, 'hurtBack'],
    [RB, ''],
  ],
  [
    [BENCH, ''],
    [RESERVE, 'hurtBack'],
  ],
  [
    [RESERVE, 'hurtBack'],
    [BENCH, ''],
  ],
])('moving [slot id, player] %s to %s needs room outside the reserve', (source, target) => {
  expect(move(source, target, 6)).toBe('NONE')
})
