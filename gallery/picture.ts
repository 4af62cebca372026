import { serverOrigin } from '@/platform/network/server'

/** Address of a picture that the local league draws, from a path such as "teams/7-3". */
export const picture = (path: string) => `${serverOrigin()}/pictures/${path}.png`
