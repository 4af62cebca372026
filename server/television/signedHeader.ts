import { createHmac, timingSafeEqual } from 'node:crypto'
import type { FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { MINUTE } from '@/util/durations'
import { RequestError } from '../http/RequestError'

const FORM =
  /^(?<signed>[A-Z]+ requestor_id=QOR, nonce=[^,]+, signature_method=HMAC-SHA1, request_time=(?<time>\d+), request_uri=\/reggie\/v1\/QOR\/regcode), public_key=(?<publicKey>\w+), signature=(?<signature>\S+)$/

/** How long a header is valid. Devices send the same one again while they wait for the sign-in. */
const LIFE = 10 * MINUTE

const signatureOf = (text: string) =>
  createHmac('sha1', LOCAL_LEAGUE.tvProviderService.consumerSecret).update(text).digest()

/** Whether the app has signed this header within the last ten minutes. */
const isGood = (header: string, now: number) => {
  const { publicKey, signature = '', signed = '', time } = FORM.exec(header)?.groups ?? {}
  const [expected, given] = [signatureOf(signed), Buffer.from(signature, 'base64')]
  return (
    publicKey === LOCAL_LEAGUE.tvProviderService.publicKey &&
    Math.abs(now - Number(time)) < LIFE &&
    expected.length === given.length &&
    timingSafeEqual(expected, given)
  )
}

export const requireSignedHeader = ({ headers }: FastifyRequest, now: number) => {
  if (isGood(headers.authorization ?? '', now)) return
  throw new RequestError(401, 'badSignature', 'The request is not signed as it should be.')
}
