/*
 * Shows a page with a form for each of a few small games and remembers which accounts have sent
 * it. The page's address selects an entry of `GAMES`, whose `questions` are worked out from the
 * season each time the form is written. A post has to pass the sign-in before the account is noted
 * under the game's `key`, and the last route looks there to answer "yes" or "no". Entries are kept
 * in memory only, and the picks themselves are not stored.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { AccountError } from '../accounts/AccountError'
import type { Accounts } from '../accounts/accounts'
import { fieldsOf } from '../http/fields'
import { textIn } from '../http/forms'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import type { Season } from '../season/types'
import { clubName } from './seasonPages'
import { escapeHtml, writePage, writeSignIn } from './sitePages'

interface GameCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

interface Question {
  readonly text: string
  readonly answers: readonly string[]
}

interface OtherGame {
  /** Name of the game in the app's request for a user's entries. */
  readonly key: string
  readonly title: string
  readonly words: string
  readonly button: string
  /**
   * A function, because the questions can depend on the current week and time.
   */
  readonly questions: (season: Season) => readonly Question[]
  /**
   * Shown instead of the form once the entry has been noted.
   */
  readonly thanks: string
}

/** QOR's other games, by the last part of their page's address. */
const GAMES: Readonly<Record<string, OtherGame>> = {
  'sunday-picks': {
    key: 'sundaypicks',
    title: 'Sunday Picks',
    words:
      'Pick the winners of this week’s remaining games. Get them all right for a chance to win.',
    button: 'Submit my picks',
    // Games that have kicked off drop out, so late in the week the form can have fewer questions
    // or none.
    questions: (season) =>
      season
        .gamesOfWeek(season.currentWeek())
        .filter(({ kickoff }) => kickoff > season.now())
        .map(({ awayAbbreviation, homeAbbreviation }) => {
          // The away club comes first, so that joining the names reads "away at home". The same
          // two names are the answers.
          const clubs = [awayAbbreviation, homeAbbreviation].map((code) => clubName(season, code))
          return { text: clubs.join(' at '), answers: clubs }
        }),
    thanks: 'Your picks are in. Good luck on Sunday!',
  },
  'card-pack': {
    key: 'cardpack',
    title: 'Card Pack',
    words: 'Open a new pack of the season’s best plays every week.',
    button: 'Open my pack',
    // Without questions, the form consists of the sign-in and the button.
    questions: () => [],
    thanks: 'You opened your pack. The cards are yours to keep.',
  },
  'playoff-bracket': {
    key: 'bracket',
    title: 'Playoff Bracket',
    words: 'Who will win it all?',
    button: 'Submit my bracket',
    questions: (season) => [
      {
        text: 'Champion',
        answers: season.clubs.map(({ abbreviation }) => clubName(season, abbreviation)),
      },
    ],
    thanks: 'Your bracket is in.',
  },
}

const PATH = LOCAL_LEAGUE.otherGamesPath

/**
 * The index makes the names `pick0`, `pick1` and so on. It also ties each label to its list, so
 * `for` and `id` have to stay equal.
 */
const writeQuestion = ({ answers, text }: Question, index: number) => {
  const options = answers.map((answer) => `<option>${escapeHtml(answer)}</option>`)
  return `<label for="pick${index}">${escapeHtml(text)}</label>
          <select id="pick${index}" name="pick${index}">${options.join('')}</select>`
}

/**
 * The last two parameters are for showing the form again after a failed sign-in, with the e-mail
 * already typed and the reason.
 */
const writeGame = (season: Season, game: OtherGame, email = '', refusal = '') =>
  writePage({
    title: game.title,
    paragraphs: [game.words],
    form: `<form method="post" enctype="multipart/form-data" novalidate>
          ${game.questions(season).map(writeQuestion).join('')}
          ${writeSignIn(email, refusal)}
          <button class="main-button" type="submit">${game.button}</button>
        </form>`,
  })

/** Stands in for the partner who runs these games: shows their pages, and tells who has entered. */
export const createOtherGames = (
  season: Season,
  accounts: Accounts,
): readonly Route<GameCall>[] => {
  /** Key of a game → ids of the accounts that have entered it. */
  const entries = new Map<string, Set<string>>()
  const gameOf = (request: FastifyRequest) => {
    const name = fieldsOf(request).text('game')
    // `hasOwn` matters because the name comes from the address: a name such as "constructor" would
    // otherwise find something that every object inherits, and not a game.
    const game = Object.hasOwn(GAMES, name) ? GAMES[name] : undefined
    if (game) return game
    throw new RequestError(404, 'unknownGame', `There is no game "${name}".`)
  }
  const send = (reply: FastifyReply, page: string) => reply.type('text/html').send(page)

  return [
    [
      'GET',
      `${PATH}/:game`,
      ({ reply, request }) => send(reply, writeGame(season, gameOf(request))),
    ],
    [
      'POST',
      `${PATH}/:game`,
      async ({ reply, request }) => {
        const game = gameOf(request)
        const email = textIn(request.body, 'email').trim()
        try {
          // Has to come before the entry is noted: if the sign-in fails, it throws, and `entries`
          // stays as it was.
          const { person } = await accounts.signIn(email, textIn(request.body, 'password'))
          // `add` returns the set itself, so this line both creates a game's first set and extends
          // an existing one. Entering twice changes nothing.
          entries.set(game.key, (entries.get(game.key) ?? new Set()).add(person.gigyaUID))
        } catch (error) {
          // Only a refused sign-in becomes a page with status 403; other errors go on to the
          // caller.
          if (!(error instanceof AccountError)) throw error
          return send(reply.code(403), writeGame(season, game, email, error.message))
        }
        return send(reply, writePage({ title: game.title, paragraphs: [game.thanks] }))
      },
    ],
    [
      'GET',
      `${PATH}/user-entries/:key/:userId`,
      ({ request }) => {
        // The whole header has to match, so a request without one is refused too.
        if (request.headers.authorization !== `Basic ${LOCAL_LEAGUE.gamesPartnerCredential}`) {
          throw new RequestError(401, 'unknownPartner', 'Only partners can ask who plays.')
        }
        const fields = fieldsOf(request)
        const key = fields.text('key')
        // A key under which nobody has entered has no set, which leads to "no" rather than an
        // error. The id in the address is compared with the `gigyaUID` noted on entry.
        const hasEntered = entries.get(key)?.has(fields.text('userId'))
        return { content: { [`played_${key}`]: hasEntered ? 'yes' : 'no' } }
      },
    ],
  ]
}
