import type { FastifyInstance, FastifyRequest } from 'fastify'
import { RequestError } from './RequestError'

const LARGEST_FORM = 6 * 1024 * 1024

/** Makes the server accept multipart forms besides JSON, but no plain text. */
export const readForms = (server: FastifyInstance) => {
  server.removeContentTypeParser('text/plain')
  server.addContentTypeParser(
    'multipart/form-data',
    { parseAs: 'buffer', bodyLimit: LARGEST_FORM },
    async ({ headers }: FastifyRequest, body: Buffer) => {
      const form = new Response(new Uint8Array(body), {
        headers: { 'Content-Type': headers['content-type'] ?? '' },
      })
      try {
        return await form.formData()
      } catch {
        throw new RequestError(400, 'badRequest', 'The form could not be read.')
      }
    },
  )
}
