type Channel = readonly [channelName: string, clientid: string, subbrand: string]

/** The channels whose live audience is rated, by their network codes. */
const CHANNELS: Readonly<Record<string, Channel>> = {
  ABC: ['ABC', '', 'c01'],
  DUZ: ['DUZ', 'us-700144', 'c01'],
  ESPN: ['ESPN', 'us-600140', 'b01'],
  ESPN2: ['ESPN 2', '', ''],
  ESPNDEPORTES: ['ESPNDEPORTES', '', 'c01'],
  FOX: ['FOX', 'us-600140', 'b01'],
  FOXDEPORTES: ['FOXDEPORTES', '', 'c01'],
  FRFM: ['Freeform', '', ''],
  NICK: ['Nickelodeon', '', ''],
  PRIME: ['PRIME', 'us-910579', 'c01'],
  PRIMEALT1: ['PRIMEALT1', '', 'c01'],
  // Rated as a part of PRIMEALT1.
  PRIMEALT2: ['PRIMEALT1', '', 'c01'],
  PRIMESPANISH: ['PRIMESPANISH', '', 'c01'],
  TELEMUNDO: ['TELEMUNDO', '', 'c01'],
  UNIVERSO: ['UNIVERSO', '', 'c01'],
}

/** The channel's fields for the rating service; `undefined` if the channel isn't rated. */
export const getNielsenMapping = (hostNetwork: string | undefined) => {
  const channel = CHANNELS[hostNetwork ?? '']
  if (!channel) return undefined
  const [channelName, clientid, subbrand] = channel
  return { adModel: '1', channelName, clientid, subbrand, type: 'content' }
}
