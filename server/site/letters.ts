/*
 * Turns the present state of the leagues into a list of e-mails. Nothing is stored: `lettersOf`
 * works out all letters again on each call, so a letter vanishes as soon as its reason does, for
 * example when a league fills up or is drafted. Its inner functions share `leagues`. Some make one
 * letter from one record, others return a list that may be empty, and the closing `return` joins
 * them in a fixed order by kind.
 */
import type { Leagues } from '../leagues/contract'
import type { Application } from '../leagues/directory/applications'
import { draftPlan } from '../leagues/drafts/draftTimes'
import { type Invitation, invitationPath } from '../leagues/invitations'
import { asksForPassword } from '../leagues/publishing'
import { managedTeams } from '../leagues/turnout'
import type { League, LeagueTeam } from '../leagues/types'
import type { Reminder } from '../vuzazad/lastSeason'
import { KEEPERS_LINK, type SitePage } from './sitePages'

/** An e-mail from the game or a user. None is sent: the page `/league-site/mail` lists them. */
export interface Letter extends Pick<SitePage, 'links' | 'paragraphs'> {
  /**
   * The last part of the letter's address on the mail page, so it must be unique. The prefix, as
   * in `league-` or `notice-`, keeps letters of different kinds apart when their records have
   * equal ids.
   */
  readonly id: string
  readonly from: string
  /**
   * Only shown, so it can also be a phrase such as "friends of the league", and it is empty if the
   * commissioner isn't found.
   */
  readonly to: string
  readonly subject: string
}

/** For letters to the managers of these teams. */
export const linksFor = (
  { keepers }: Pick<Leagues, 'keepers'>,
  league: League,
  teams?: readonly LeagueTeam[],
): Pick<Letter, 'links'> => (keepers.canChoose(league, teams) ? { links: [KEEPERS_LINK] } : {})

/**
 * Lines for the body of a letter. A league without a password still gets the second line, with
 * nothing after the colon.
 */
const keysTo = (league: League) => [
  `League ID: ${league.id}`,
  `League Password: ${league.password ?? ''}`,
]

/**
 * "Ann Lee" gives "Ann". The default value lets callers pass the name of a commissioner who wasn't
 * found; the greeting then simply has no name.
 */
export const firstNameOf = (name = '') => name.split(' ')[0] ?? ''

export const lettersOf = (leagues: Leagues, reminders: readonly Reminder[]): Letter[] => {
  // May find nobody, for example in a league without an owner, so callers read the result with
  // `?.`.
  const commissionerOf = ({ ownerUserId }: League) => leagues.person(ownerUserId ?? '')

  const inviteFriends = (league: League): Letter[] => {
    // With 10 places and 9 managed teams this is 1, and the letter says "one spot"; with 7 managed
    // teams it says "3 spots".
    const places = league.maxTeams - managedTeams(league).length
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
          'Hi everyone,',
          `${league.name} has ${places === 1 ? 'one spot' : `${places} spots`} left. Join before it fills up! ${draftPlan(league)}.`,
          ...keysTo(league),
          `See you there, ${firstNameOf(commissioner?.name)}`,
        ],
        links: [{ text: 'Join the league', address: invitationPath(league) }],
      },
    ]
  }

  // Unlike the letter to friends, this one passes the invitation on to `invitationPath`, so the
  // link belongs to this invitation and not just to the league.
  const inviteManager = (league: League, invitation: Invitation): Letter => {
    const { code, email, role, teamName } = invitation
    const commissioner = commissionerOf(league)
    const task = role === 'manager' ? 'take over' : 'help manage'
    // Used in both the subject and the body, so it must fit after "Will you" and "love for you
    // to". Without a team name the role doesn't matter: both become "join us".
    const wish = teamName ? `${task} ${teamName}` : 'join us'
    return {
      id: `invitation-${code}`,
      from: commissioner?.email ?? '',
      to: email,
      subject: `Will you ${wish}?`,
      paragraphs: [
        'Hi there,',
        `I run ${league.name}, and I’d love for you to ${wish}. ${invitation.draftLine}`,
        ...keysTo(league),
        `Hope you’re in, ${firstNameOf(commissioner?.name)}`,
      ],
      links: [{ text: 'Join the league', address: invitationPath(league, invitation) }],
    }
  }

  /** An unanswered application disappears once the commissioner can't or needn't accept it. */
  const isOpen = ({ answer, league, person: { userId } }: Application) =>
    answer !== null ||
    (leagues.all.includes(league) &&
      !league.isDrafted &&
      !(userId in league.removals) &&
      !leagues.teamOf(league.id, userId))

  // Writes in one of two directions. With an answer, the commissioner writes to the applicant;
  // without one, the applicant writes to the commissioner, and `from` and `to` replace those in
  // `about`. The id is the same in both cases, so the answer takes the place of the application at
  // the same address.
  const answerApplicant = (application: Application): Letter => {
    const { answer, draftLine, id, league, note, person } = application
    const commissioner = commissionerOf(league)
    const about = { id: `application-${id}`, from: commissioner?.email ?? '', to: person.email }
    const [hello, bye] = [
      `Hi ${firstNameOf(person.name)},`,
      `Best, ${firstNameOf(commissioner?.name)}`,
    ]
    // The keys must cover each value that `answer` can have, since the text is looked up by it.
    const reasons = {
      accepted: `Welcome to ${league.name}! Your team is waiting for you in the app. ${draftLine}`,
      full: `Sorry, ${league.name} filled up before I could get back to you.`,
      refused: `Thanks for your interest, but ${league.name} isn’t taking new managers this season.`,
    }
    if (answer) {
      const subject = answer === 'accepted' ? `You’re in ${league.name}` : `About ${league.name}`
      // Only accepted applicants can get the link for keepers. Either way this is an object to
      // spread, so a letter without links has no `links` key.
      const links = answer === 'accepted' ? linksFor(leagues, league) : {}
      return { ...about, subject, paragraphs: [hello, reasons[answer], bye], ...links }
    }
    return {
      ...about,
      from: person.email,
      to: commissioner?.email ?? '',
      subject: `${person.name} would like to join ${league.name}`,
      paragraphs: [
        note || `${firstNameOf(person.name)} didn’t leave a message.`,
        `To accept, invite ${person.email} in the app: open your Commissioner Tools, then Managers & Co-Managers. Or send your new manager these details:`,
        ...keysTo(league),
      ],
      links: [{ text: 'Join the league', address: invitationPath(league) }],
    }
  }

  // The number in the id is the place in the list, counted from 1, so `remind` has to be passed to
  // `map` directly to receive the index.
  const remind = ({ league, note, person }: Reminder, index: number): Letter => {
    const commissioner = commissionerOf(league)
    return {
      id: `reminder-${index + 1}`,
      from: person.email,
      to: commissioner?.email ?? '',
      subject: `Will you activate ${league.name}?`,
      paragraphs: [
        `Hi ${firstNameOf(commissioner?.name)},`,
        `The new season is here. Please activate ${league.name} in the app so we can all play again.`,
        ...(note ? [note] : []),
        `Thanks, ${firstNameOf(person.name)}`,
      ],
    }
  }

  /** From the day before the draft, the commissioner knows which invited friends are missing. */
  const nameMissing = (league: League): Letter[] => {
    const { draftAt, id, isDrafted, maxTeams, name, remindedOf } = league
    const isFull = managedTeams(league).length === maxTeams
    // A set, so a friend with two invitations to the same address is listed once.
    const missing = new Set(leagues.invitations.of(id).map(({ email }) => email))
    // `remindedOf` has to equal the present draft time, so moving the draft withdraws the letter
    // until it matches again. `!draftAt` is needed as well: without a draft time both values could
    // be undefined and would count as equal.
    if (isDrafted || isFull || !draftAt || remindedOf !== draftAt || !missing.size) return []
    const commissioner = commissionerOf(league)
    return [
      {
        id: `missing-${id}`,
        from: 'QOR Razedod',
        to: commissioner?.email ?? '',
        subject: `Who’s missing in ${name}`,
        paragraphs: [
          `Hi ${firstNameOf(commissioner?.name)},`,
          `${draftPlan(league)}. These friends haven’t answered your invitation yet:`,
          ...missing,
        ],
      },
    ]
  }

  /** Notices from the league's feed, as e-mails to everyone in the league. */
  const tellEverybody = (league: League): Letter[] =>
    league.feed
      .filter(({ kind }) => kind === 'notice')
      .map(({ body, id }) => ({
        id: `notice-${id}`,
        from: 'QOR Razedod',
        to: `everyone in ${league.name}`,
        subject: `News from ${league.name}`,
        paragraphs: ['Hi everyone,', body],
        ...(league.isDrafted ? {} : linksFor(leagues, league)),
      }))

  // Applications are filtered before they become letters, because `isOpen` needs the league and
  // the person, which a letter no longer has.
  return [
    ...reminders.map(remind),
    ...leagues.applications.all().filter(isOpen).map(answerApplicant),
    ...leagues.all.flatMap((league) =>
      leagues.invitations.of(league.id).map((invitation) => inviteManager(league, invitation)),
    ),
    ...leagues.all.flatMap(inviteFriends),
    ...leagues.all.flatMap(nameMissing),
    ...leagues.all.flatMap(tellEverybody),
  ]
}
