/*
 * Picks a player's settings out of the untyped `features` of a config, one named record at a time.
 * A flag or frequency of the wrong type becomes `undefined` rather than a guess, so callers can
 * tell "not sent" from `false` or 0.
 */
import { textsOrNone, wholeNumber } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import type { PlayerConfig } from '../engines/engine'

type ByPlatform = Readonly<Record<string, number>>

/**
 * Drops the platforms whose value `wholeNumber` turns into NaN, so one bad entry doesn't spoil the
 * others. A 0 is kept.
 */
const numbersAt = (features: unknown, name: string): ByPlatform =>
  Object.fromEntries(
    Object.entries(recordAt(features, name))
      .map(([platform, sent]) => [platform, wholeNumber(sent)] as const)
      .filter(([, number]) => !Number.isNaN(number)),
  )

/** Reads the play service's settings for a video. Missing ones are left to the player. */
export const readFeatures = (config: PlayerConfig | undefined) => {
  const features = config?.features
  const { sendEvents } = recordAt(features, 'pal')
  const { frequency } = recordAt(features, 'smartPrompt')
  return {
    enableSendPALEvents: typeof sendEvents === 'boolean' ? sendEvents : undefined,
    errorConfig: { nonFatalCodes: textsOrNone(recordAt(features, 'errors').nonFatalCodes) },
    liveOffset: numbersAt(features, 'liveOffset'),
    maxBitrate: numbersAt(features, 'maxBitrate'),
    smartPromptFrequency: typeof frequency === 'number' ? frequency : undefined,
  }
}
