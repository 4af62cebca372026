/*
 * Drives `LivePrograms` with made-up beacons and metadata and records its callbacks, in order, as
 * plain strings in one list. The tests compare that list, so they check both what the player is
 * told and when the stream is loaded again.
 */
import { PlayToken } from '../services/PlayToken'
import { LivePrograms } from './LivePrograms'

jest.mock('@/config/QORAPIConfig', () => ({
  QORAPIConfig: { getAuthToken: async () => ({ accessToken: 'token' }) },
}))

/**
 * Within this file, this hides Jest's global `describe`.
 */
const describe = (videoname: string, contentType: string) => ({
  event: {
    custom_metadata_map: { contentType },
    def_title: videoname,
    derived_metadata: { videoname },
  },
})

const PROGRAMS = new Map([
  ['show', describe('Before the game', 'PREGAMESHOW')],
  ['game', describe('The game', 'GAME')],
])

// An unknown id gives metadata without an event, which `onMetadata` below replaces with an empty
// one.
jest
  .spyOn(PlayToken, 'getMeta')
  .mockImplementation(async ({ assetId }) => PROGRAMS.get(assetId) ?? { event: undefined })

/** Follows a stream. As in the player, `followProgram` also gets the programs found by beacons. */
const open = () => {
  const told: string[] = []
  const programs: LivePrograms = new LivePrograms({
    onGameOver: () => told.push('over'),
    // Works only once the constructor has returned, as `programs` has no value before.
    onMetadata: ({ event = {} }) => programs.followProgram(event),
    onOtherStream: () => told.push('loaded again'),
    onProgram: ({ streamTitle }) => told.push(`on air: ${streamTitle}`),
    onTitle: (title) => told.push(title),
  })
  const beacon = (id: string, startTime: number) =>
    programs.followBeacon({ eventId: id, externalId: id, startTime })
  return { beacon, programs, told }
}

test('the game has its own stream, which is loaded when the game starts', async () => {
  const { beacon, programs, told } = open()
  programs.begin(PROGRAMS.get('show'))
  await beacon('show', 100)
  await beacon('game', 200)
  // Leaves out the first entry, the one for the show, which the next test checks.
  expect(told.slice(1)).toEqual(['The game', 'on air: The game', 'The game', 'loaded again'])
})

test('if the user has opened the game’s own stream, it isn’t loaded a second time', async () => {
  const { beacon, programs, told } = open()
  programs.begin(PROGRAMS.get('show'))
  await beacon('show', 100)
  programs.begin(PROGRAMS.get('game'))
  await beacon('game', 200)
  expect(told).toEqual(['on air: Before the game', 'on air: The game'])
})
