/*
 * Lets the server parse URL-encoded and multipart bodies into form objects, whose texts are then
 * read by field name, whichever way they were sent. The readers answer with nothing, rather than
 * fail, if the body is something else.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { RequestError } from './RequestError'

/** All values of a form's field; none if `form` isn't a form. */
export const textsIn = (form: unknown, name: string): string[] =>
  form instanceof FormData || form instanceof URLSearchParams
    ? form.getAll(name).flatMap((value) => (typeof value === 'string' ? value : []))
    : []

/**
 * The first value if a field is repeated, and an empty text if it is missing.
 */
export const textIn = (form: unknown, name: string) => textsIn(form, name)[0] ?? ''

const LARGEST_FORM = 6 * 1024 * 1024

/** Makes the server accept forms besides JSON, but no plain text. */
export const readForms = (server: FastifyInstance) => {
  server.removeContentTypeParser('text/plain')
  server.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    async (_request: FastifyRequest, body: string) => new URLSearchParams(body),
  )
  server.addContentTypeParser(
    'multipart/form-data',
    { parseAs: 'buffer', bodyLimit: LARGEST_FORM },
    async ({ headers }: FastifyRequest, body: Buffer) => {
      // `Response` can parse multipart bodies, but finds the boundary between the parts only in
      // the content type.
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
