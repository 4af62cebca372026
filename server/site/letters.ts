import type { Leagues } from '../leagues/contract'
import type { Application } from '../leagues/directory/applications'
import { openPlaces } from '../leagues/divisions'
import { momentInWords } from '../leagues/draftTimes'
import { type Invitation, invitationPath } from '../leagues/invitations'
import { asksForPassword } from '../leagues/publishing'
import type { League } from '../leagues/types'
import type { SitePage } from './sitePages'

/** An e-mail of the game, which everybody at this machine can read on a page of the site. */
export interface Letter extends Pick<SitePage, 'links' | 'paragraphs'> {
  readonly id: string
  readonly from: string
  readonly to: string
  readonly subject: string
}

const draftLine = ({ draftAt, isDrafted }: League) => {
  if (isDrafted) return 'We have drafted already, and the team comes with its players.'
  return draftAt
    ? `We draft on ${momentInWords(draftAt)}.`
    : 'We are still looking for a day for our draft.'
}

const keysTo = (league: League) => [
  `League ID: ${league.id}`,
  `League Password: ${league.password ?? ''}`,
]

const firstNameOf = (name = '') => name.split(' ')[0] ?? ''

export const lettersOf = (leagues: Leagues): Letter[] => {
  const commissionerOf = ({ ownerUserId }: League) => leagues.person(ownerUserId ?? '')

  const inviteFriends = (league: League): Letter[] => {
    const places = openPlaces(league).length
    const isWaiting = !league.isDrafted && places > 0 && asksForPassword(league)
    if (!isWaiting) return []
    const commissioner = commissionerOf(league)
    return [
      {
        id: `league-${league.id}`,
        from: commissioner?.email ?? '',
        to: 'friends of the league',
        subject: `Join ${league.name}`,
        paragraphs: [
          'Hi everybody,',
          `There ${places === 1 ? 'is one place' : `are ${places} places`} left in ${league.name}, and one of them is yours if you are quick. ${draftLine(league)}`,
          ...keysTo(league),
          `See you there, ${firstNameOf(commissioner?.name)}`,
        ],
        links: [{ text: 'Join the league', address: invitationPath(league) }],
      },
    ]
  }

  const inviteManager = (league: League, invitation: Invitation): Letter => {
    const { code, email, role, teamId } = invitation
    const commissioner = commissionerOf(league)
    const team = league.teams.find(({ id }) => id === teamId)?.name ?? `team ${teamId}`
    const wish = role === 'manager' ? `take over ${team}` : `help to manage ${team}`
    return {
      id: `invitation-${code}`,
      from: commissioner?.email ?? '',
      to: email,
      subject: `Will you ${wish}?`,
      paragraphs: [
        'Hi there,',
        `I run ${league.name}, and I would like you to ${wish}. ${draftLine(league)}`,
        ...keysTo(league),
        `I hope you are in, ${firstNameOf(commissioner?.name)}`,
      ],
      links: [{ text: 'Join the league', address: invitationPath(league, invitation) }],
    }
  }

  /** Whom the commissioner has let in with the password needs no answer any more. */
  const isOpen = ({ answer, league, person }: Application) =>
    answer !== null || !leagues.teamOf(league.id, person.userId)

  const answerApplicant = ({ answer, id, league, note, person }: Application): Letter => {
    const commissioner = commissionerOf(league)
    const about = { id: `application-${id}`, from: commissioner?.email ?? '', to: person.email }
    const [hello, bye] = [
      `Hi ${firstNameOf(person.name)},`,
      `Best, ${firstNameOf(commissioner?.name)}`,
    ]
    const reasons = {
      accepted: `Welcome to ${league.name}! Your team is waiting for you in the app. ${draftLine(league)}`,
      full: `I am sorry: the last place in ${league.name} was taken before I had read your message.`,
      refused: `Thank you for asking, but we would like to stay among ourselves in ${league.name} this season.`,
    }
    if (answer) {
      const subject = answer === 'accepted' ? `You are in ${league.name}` : `About ${league.name}`
      return { ...about, subject, paragraphs: [hello, reasons[answer], bye] }
    }
    return {
      ...about,
      from: person.email,
      to: commissioner?.email ?? '',
      subject: `${person.name} would like to join ${league.name}`,
      paragraphs: [
        note || `${firstNameOf(person.name)} has left no message.`,
        'To say yes, send your new manager the way into your league:',
        ...keysTo(league),
      ],
      links: [{ text: 'The way in', address: invitationPath(league) }],
    }
  }

  /** For who has asked to hear of his league by e-mail. */
  const welcome = (league: League): Letter[] =>
    league.teams.flatMap(({ id, name, ownerUserId, wantsMail }) => {
      const manager = leagues.person(ownerUserId)
      if (!wantsMail || !manager) return []
      return [
        {
          id: `welcome-${league.id}-${id}`,
          from: 'QOR Razedod',
          to: manager.email,
          subject: `Welcome to ${league.name}`,
          paragraphs: [
            `Hi ${firstNameOf(manager.name)},`,
            `${name} is ready to go. ${draftLine(league)}`,
            'We will write to you when something happens in your league.',
          ],
        },
      ]
    })

  /** What the game has told the league in its feed, for those who don't open the app every day. */
  const tellEverybody = ({ feed, name }: League): Letter[] =>
    feed
      .filter(({ kind }) => kind === 'notice')
      .map(({ body, id }) => ({
        id: `notice-${id}`,
        from: 'QOR Razedod',
        to: `everybody in ${name}`,
        subject: `News from ${name}`,
        paragraphs: ['Hi everybody,', body],
      }))

  return [
    ...leagues.applications.all().filter(isOpen).map(answerApplicant),
    ...leagues.all.flatMap((league) =>
      leagues.invitations.of(league.id).map((invitation) => inviteManager(league, invitation)),
    ),
    ...leagues.all.flatMap(inviteFriends),
    ...leagues.all.flatMap(welcome),
    ...leagues.all.flatMap(tellEverybody),
  ]
}
