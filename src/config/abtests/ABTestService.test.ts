/*
 * Replaces the call to the targeting service with prepared answers and checks which experience the
 * user ends up with. The tests use the real target list and text storage, so they also cover how a
 * developer's choice is saved and how late answers are handled.
 */
import { abTests, type TargetRequest } from '@/platform/services/abTests'
import { textStorage } from '@/platform/storage/storage'
import { ABTestService } from './ABTestService'
import { AdobeTarget } from './AdobeTarget'
import { AB_TEST_TARGETS, AB_TESTS, type Experience } from './abTestTargets'

const id = AB_TESTS.WATCH_LIVE_HOME_CTA
const [target] = AB_TEST_TARGETS
const { A, B } = target?.experiences ?? {}

const answerWith = (answer: (request: TargetRequest) => void) =>
  jest
    .spyOn(abTests, 'retrieveLocationContent')
    .mockImplementation(async (requests) => requests.forEach(answer))

/**
 * `setup` comes first because `initialize` asks for the targets it was given. Each call makes a
 * new service, so only the storage carries over.
 */
const start = async (content: unknown) => {
  answerWith(({ onAnswer }) => onAnswer(null, content))
  const service = new ABTestService()
  service.setup(AB_TEST_TARGETS)
  await service.initialize()
  return service
}

const NOBODY: Experience = { id: '', title: 'n/a' }

// 'C' gives an empty object because an unknown name is accepted as a new experience without
// fields. HTML can't be parsed and `null` is refused, so both end in the default.
test.each<[string, unknown, Experience | undefined]>([
  ['a named experience', '{"experienceType":"B"}', B],
  ['an experience with changes', { experienceType: 'B', title: 'Now' }, { ...B, title: 'Now' }],
  ['several experiences', [{ experienceType: 'A' }, { experienceType: 'B' }], A],
  ['an unknown experience', '{"experienceType":"C"}', {}],
  ['an experience without a name', '{"title":"Own"}', { title: 'Own' }],
  ['nothing', '', NOBODY],
  ['no experience', 'null', NOBODY],
  ['HTML instead of JSON', '<html>', NOBODY],
])('what the user sees after an answer with %s', async (_name, content, experience) => {
  expect((await start(content)).getExperience(id)).toEqual(experience)
})

// The second `start` acts as the restart. Clearing brings back A without asking the targeting
// service again.
test('a developer’s choice survives restarts until it is cleared', async () => {
  await (await start('{"experienceType":"A"}')).overrideExperience(id, 'B')
  const service = await start('{"experienceType":"A"}')
  expect(service.getExperience(id)).toEqual(B)
  await service.clearOverrides()
  expect(service.getExperience(id)).toEqual(A)
  expect(await textStorage.getItem('qor.abtest.overrides')).toBe('{}')
})

test('a late or failed answer counts as empty, and too few parameters are refused', async () => {
  jest.useFakeTimers()
  answerWith(({ location, onAnswer }) => {
    if (location === 'broken') onAnswer(new Error('down'), null)
    if (location === 'quick') onAnswer(null, 'yes')
  })
  // 'silent' gets no answer and runs into the limit of 500 ms, 'broken' falls back to its default
  // content, and 'quick' passes through.
  const contents = AdobeTarget.loadTargets(['silent', 'broken', 'quick'])
  await jest.advanceTimersByTimeAsync(500)
  expect(await contents).toEqual(['', '', 'yes'])
  jest.useRealTimers()
  await expect(AdobeTarget.loadTargets(['one', 'two'], [{}])).rejects.toThrow('same length')
})
