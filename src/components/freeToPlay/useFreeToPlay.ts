import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { httpRequest } from '@/platform/network/http'
import { openUrl } from '@/platform/system/links'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { valueAt } from '@/util/shapeRecord'
import {
  entriesServiceOf,
  environmentClassOf,
  type FreeToPlayGame,
  gamePageOf,
  partnerCredential,
} from './games'

interface Entry {
  readonly environment: string
  readonly game: FreeToPlayGame
  /** The user's id at the account service; "" if nobody is signed in. */
  readonly userId: string
}

/** Whether a user has entered a game, or the promise of a running request. */
const entries = new Map<string, boolean | Promise<boolean>>()

const keyOf = ({ environment, game, userId }: Entry) =>
  `${environmentClassOf(environment)}-${game}-${userId}`

const askPartner = async ({ environment, game, userId }: Entry) => {
  const service = entriesServiceOf(environmentClassOf(environment))
  if (!service || !partnerCredential) return false
  try {
    const reply = await httpRequest(
      `${service}/user-entries/${game}/${encodeURIComponent(userId)}`,
      { headers: { Authorization: `Basic ${partnerCredential}` } },
    )
    const played = valueAt(await reply.json(), 'content', `played_${game}`)
    return String(played).toLowerCase() === 'yes'
  } catch {
    // Without an answer, the game counts as not entered.
    return false
  }
}

/** Two cards of the same game share one request. */
const hasEntered = (entry: Entry) => {
  const key = keyOf(entry)
  const held = entries.get(key)
  if (held !== undefined) return held
  const asked = askPartner(entry).then((answer) => {
    // The answer is outdated if `open` has removed this request in the meantime.
    if (entries.get(key) === asked) entries.set(key, answer)
    return answer
  })
  entries.set(key, asked)
  return asked
}

/** Whether the user has entered a free-to-play game, and a function that opens its page. */
export const useFreeToPlay = ({
  campaign,
  environment,
  game,
  userId,
}: Entry & { readonly campaign: string }) => {
  const isFocused = useIsFocused()
  const isInFront = useIsInFront()
  const ask = useStillWanted()
  const [opened, setOpened] = useState(
    () => entries.get(keyOf({ environment, game, userId })) === true,
  )

  const look = async () => {
    const isWanted = ask()
    const hasOpened = userId !== '' && (await hasEntered({ environment, game, userId }))
    if (isWanted()) setOpened(hasOpened)
  }
  // The user may have entered the game on its page, which opens outside the app.
  useShown(isFocused && isInFront, look, [environment, game, userId])

  const open = async () => {
    // The user may enter the game on its page, so the next `look` sends a new request.
    entries.delete(keyOf({ environment, game, userId }))
    const page = `${gamePageOf(environmentClassOf(environment), game)}?icampaign=${campaign}`
    await AdobeOmniture.visitorAppend(page)
      .then(openUrl)
      .catch(() => undefined)
  }
  return { open, opened }
}
