/*
 * Takes requests about personal data through a form and answers each accepted one with a letter. A
 * GET shows the empty form. A POST either adds a wish to a list in memory or shows the form again
 * with what was entered. Letters aren't stored: they are written from the list whenever someone
 * asks for them, so the routes and the letters of one createPrivacyChoices call share their state.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { textIn } from '../http/forms'
import type { Route } from '../http/routes'
import type { Letter } from './letters'
import { escapeHtml, writePage } from './sitePages'

interface Wish {
  readonly email: string
  readonly choice: keyof typeof CHOICES
}

interface PrivacyCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

const PATH = `${LOCAL_LEAGUE.sitePath}/privacy-choices`

/**
 * The keys are the values that the form sends, and the texts appear both in the menu and in the
 * letter. A new entry here also extends the type, the check and the menu.
 */
const CHOICES = {
  copy: 'Send me a copy of my data',
  sharing: 'Don’t share my data with partners',
  deletion: 'Delete my data',
} as const

/**
 * Looks only at the object's own keys, so an inherited name such as toString is refused.
 */
const isChoice = (name: string): name is Wish['choice'] => Object.hasOwn(CHOICES, name)

const NOTHING = { choice: 'copy', email: '' }

/**
 * An unknown choice selects no option, and the browser then shows the first one. The email is
 * escaped because it can be whatever the user typed, but the refusal goes in as it is, so it has
 * to be valid HTML.
 */
const writeForm = ({ choice, email }: typeof NOTHING, refusal = '') => {
  const options = Object.entries(CHOICES).map(
    ([name, text]) =>
      `<option value="${name}"${name === choice ? ' selected' : ''}>${text}</option>`,
  )
  return `<form method="post" enctype="multipart/form-data" novalidate>
          <label for="choice">What would you like to do?</label>
          <select id="choice" name="choice">${options.join('')}</select>
          <label for="email">Your email</label>
          <input id="email" name="email" type="email" autocomplete="email" autocapitalize="none" value="${escapeHtml(email)}" />
          <p class="message" role="alert">${refusal}</p>
          <button class="main-button" type="submit">Send request</button>
        </form>`
}

const writeChoices = (...form: Parameters<typeof writeForm>) =>
  writePage({
    title: 'Privacy choices',
    paragraphs: ['Choose what happens with your data. You don’t need an account.'],
    form: writeForm(...form),
  })

const DONE = writePage({
  title: 'We got your request',
  paragraphs: [
    'Check your inbox and reply to our email to confirm. We’ll take care of it within 30 days.',
  ],
})

/**
 * The id comes from the position in the list: the first wish becomes privacy-1. Wishes are only
 * ever appended, so a letter keeps its id.
 */
const letterTo = ({ choice, email }: Wish, index: number): Letter => ({
  id: `privacy-${index + 1}`,
  from: 'QOR Razedod',
  to: email,
  subject: 'Your privacy request',
  paragraphs: [
    'Hi there,',
    `You asked us: “${CHOICES[choice]}.” Reply to this email to confirm, and we’ll take care of it within 30 days.`,
    'If this wasn’t you, you can ignore this email.',
  ],
})

/** Form for requests about the user's personal data. */
export const createPrivacyChoices = () => {
  const wishes: Wish[] = []

  return {
    letters: () => wishes.map(letterTo),
    routes: [
      ['GET', PATH, ({ reply }) => reply.type('text/html').send(writeChoices(NOTHING))],
      [
        'POST',
        PATH,
        ({ reply, request: { body } }) => {
          const [choice, email] = [textIn(body, 'choice'), textIn(body, 'email').trim()]
          if (isChoice(choice) && /^\S+@\S+\.\S+$/.test(email)) {
            wishes.push({ choice, email })
            return reply.type('text/html').send(DONE)
          }
          const refusal = 'Enter an email address where we can reach you.'
          return reply.code(400).type('text/html').send(writeChoices({ choice, email }, refusal))
        },
      ],
    ] satisfies readonly Route<PrivacyCall>[],
  }
}
