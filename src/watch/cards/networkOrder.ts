import { getConfigArray, getConfigJSON } from '@/config/bootstrap/selectors'
import type { LiveStream } from '@/domain/liveVideo/types'
import type { ConfigState } from '@/store/configSlice'
import { recordAt } from '@/util/shapeRecord'

const UNLISTED = 999

interface Setting {
  readonly configState: ConfigState
  /** Key of the configuration that numbers or lists the networks. */
  readonly key: string
}

/** Compares streams by their host network's number; networks without one come last. */
export const byNetwork = (setting: Setting) => {
  const numbers = recordAt(getConfigJSON(setting))
  const numberOf = (stream: LiveStream | undefined) => {
    const number = Number(numbers[stream?.hostNetwork ?? ''])
    return Number.isNaN(number) ? UNLISTED : number
  }
  return (one: LiveStream | undefined, other: LiveStream | undefined) =>
    numberOf(one) - numberOf(other)
}

/** Whether a stream's network only has alternate presentations of games and shows. */
export const alternateNetworks = (setting: Setting) => {
  const networks = new Set(getConfigArray(setting))
  return (stream: LiveStream | undefined) => networks.has(stream?.hostNetwork ?? '')
}
