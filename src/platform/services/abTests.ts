/*
 * Asks for the contents of several tests in one POST request and hands each content to its own
 * request's `onAnswer`. A test that the reply doesn't name gets its `defaultContent`, without an
 * error. If the request as a whole fails, each callback gets the error and `null` instead, and the
 * caller's promise doesn't reject for it.
 */
import { isRecord } from '@/util/values'
import { httpRequest } from '../network/http'
import { serverOrigin } from '../network/server'
import { buildSetting } from '../system/buildSettings'

/** Asks which variant of an A/B test the user sees. `location` is the test's name. */
export interface TargetRequest {
  readonly location: string
  readonly parameters: Readonly<Record<string, string>>
  readonly defaultContent: string
  readonly onAnswer: (error: unknown, content: unknown) => void
}

const TIME_LIMIT = 2000

const fetchContents = async (requests: readonly TargetRequest[]) => {
  const address = buildSetting('EXPO_PUBLIC_AB_TESTS_URL', `${serverOrigin()}/experiences`)
  const reply = await httpRequest(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      locations: requests.map(({ location, parameters }) => ({ name: location, parameters })),
    }),
    timeout: TIME_LIMIT,
  })
  const contents = await reply.json()
  if (reply.status !== 200 || !isRecord(contents)) throw new Error('No experiences')
  return contents
}

export const abTests = {
  /** Sends all `requests` together. */
  async retrieveLocationContent(requests: readonly TargetRequest[]): Promise<void> {
    try {
      const contents = await fetchContents(requests)
      for (const { defaultContent, location, onAnswer } of requests) {
        // Looks only at the reply's own keys: a test named "constructor" would otherwise get an
        // inherited function instead of its default.
        const isKnown = Object.hasOwn(contents, location)
        onAnswer(null, isKnown ? contents[location] : defaultContent)
      }
    } catch (error) {
      for (const { onAnswer } of requests) onAnswer(error, null)
    }
  },
}
