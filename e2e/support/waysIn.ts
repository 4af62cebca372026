/*
 * Drives a browser page through the ways of joining a league: by shared link, by letter, by typed
 * ID and password, or from the directory. The steps take the same visit, so a table can chain
 * them, and a step that changes the page in it does so for those that follow. Some steps act on
 * the server directly, to invite somebody, to fill a place or to cause a fault, while others press
 * and type as a user would. Those that finish joining check the league object of the visit, which
 * therefore has to be the server's live one, not a copy.
 */
import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { invitationPath, type ManagerRole } from '../../server/leagues/invitations'
import { CHAMPION, FOUNDER, NEWCOMER, TRADER } from '../../server/leagues/owners'
import type { League } from '../../server/leagues/types'
import { framedPage } from './framedPage'
import type { OpenLeague } from './league'
import { fillSignIn, ROBIN, signIn } from './signIn'
import { goOnBy } from './waits'

// The steps of users who join a league, for a table of ways in.

interface Visit {
  readonly server: OpenLeague
  /** The league to join. Its commissioner has team 1. */
  readonly friends: League
  /**
   * Not readonly, because reopening the app in a new tab puts another page here. A step has to
   * read it from the visit when it runs.
   */
  page: Page
}

/**
 * The result is ignored, so a step can return whatever promise its last action gives.
 */
export type Step = (visit: Visit) => Promise<unknown>

/**
 * Everything but the email comes from ROBIN, so both accounts sign in with the same password.
 */
const GUEST = { ...ROBIN, email: NEWCOMER.email }

/**
 * Playwright refuses to click if a locator finds two elements, so hidden buttons of the same name
 * must not count.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })

const follow = ({ page, server }: Visit, path: string) => page.goto(`${server.origin}${path}`)

export const followSharedLink: Step = (visit) => follow(visit, invitationPath(visit.friends))

/**
 * Invites as the commissioner and returns the league's newest invitation. This relies on new
 * invitations being added at the end of the list.
 */
const invite = ({ friends, server }: Visit, email: string, role: ManagerRole, teamId: string) => {
  const { leagues } = server
  leagues.inviteManager({ email, leagueId: friends.id, role, teamId, userId: FOUNDER.userId })
  return leagues.invitations.of(friends.id).at(-1)
}

/** Meanwhile, somebody else has joined and got the invited manager's place. */
export const followLateLetter: Step = (visit) => {
  // The invitation is made before the other user joins, so that it is still open when sent and
  // late only when the guest follows it.
  const invitation = invite(visit, GUEST.email, 'manager', '2')
  const { id: leagueId, password } = visit.friends
  visit.server.leagues.joinLeague({ leagueId, password: password ?? '', userId: CHAMPION.userId })
  return follow(visit, invitationPath(visit.friends, invitation))
}

/** Meanwhile, somebody else has been invited to help the commissioner, too. */
export const followLetterToHelper: Step = (visit) => {
  const invitation = invite(visit, GUEST.email, 'comanager', '1')
  // The guest's invitation is already kept above, since the newest one in the league is now the
  // trader's.
  invite(visit, TRADER.email, 'comanager', '1')
  return follow(visit, invitationPath(visit.friends, invitation))
}

export const signInAsGuest: Step = ({ page }) => fillSignIn(page, GUEST)

export const signInFromHome: Step = ({ page }) => signIn(page, GUEST)

export const signInAsSomebodyElse: Step = ({ page }) => signIn(page, ROBIN)

/** The account service knows the user, but the league doesn't answer. */
export const failToSignIn: Step = async ({ page, server }) => {
  // The fault has to be set before the form is sent. It lasts until the message has been
  // dismissed, so a later step can sign in normally.
  await server.fault('/v2/user', 'refused')
  await fillSignIn(page, GUEST)
  await button(page, 'OK').click()
  await server.mend()
}

/**
 * Tries to register with an email that already has an account, then corrects it. The button that
 * opens the form and the one that sends it have the same name.
 */
export const createAccount: Step = async ({ page }) => {
  const form = await framedPage(page)
  await form.getByRole('button', { name: 'Create account' }).click()
  const answers = {
    'First name': 'Fay',
    'Last name': 'Newman',
    'Date of birth': '1994-05-06',
    Email: ROBIN.email,
    Password: 'two-minute-drill',
  }
  const fill = (name: string, answer: string) =>
    form.getByLabel(name).filter({ visible: true }).fill(answer)
  for (const [name, answer] of Object.entries(answers)) await fill(name, answer)
  await form.getByRole('button', { name: 'Create account' }).click()
  // After a refusal, the focus is on the field to correct.
  await form.locator('#newEmail:focus').waitFor()
  // Only the email is replaced, because the form still has the other answers.
  await fill('Email', 'fay@friends.test')
  await form.getByRole('button', { name: 'Create account' }).click()
}

export const closeSignIn: Step = async ({ page }) =>
  (await framedPage(page)).getByRole('button', { name: 'Close' }).click()

export const goBackFromSignIn: Step = async ({ page }) => {
  // The frame itself isn't needed. Waiting for it makes sure that the sign-in has opened before
  // the browser goes back.
  await framedPage(page)
  await page.goBack()
}

export const reload: Step = ({ page }) => page.reload()

export const reopenInNewTab: Step = async (visit) => {
  const { page, server } = visit
  // Both tabs belong to one context and share its cookies and local storage, but not the session
  // storage. The new tab opens the bare origin, so the app can know of an invitation only from
  // what it has kept itself.
  visit.page = await page.context().newPage()
  await page.close()
  await visit.page.goto(server.origin)
}

export const openKeptInvitation: Step = ({ page }) => button(page, 'See Invitation').click()

export const changeAccount: Step = ({ page }) => button(page, 'Use Another Account').click()

export const startJoining: Step = ({ page }) =>
  page.getByRole('button', { name: 'Join a free league' }).click()

/** The first screen for joining opens after the sign-in. */
const chooseWay = async (page: Page, name: string) => {
  await button(page, name).waitFor()
  await goOnBy(button(page, name))
}

/**
 * For example, 'League ID' finds the field labelled "League ID text field".
 */
const field = (page: Page, name: string) => page.getByLabel(`${name} text field`)

const typeKeys = async ({ friends, page }: Visit, password: string) => {
  // Spaces come along when a text is pasted.
  await field(page, 'League ID').fill(`${friends.id} `)
  await field(page, 'League ID').press('Enter')
  // These keys go to whatever has the focus, so Enter in the field before must have moved it to
  // the password.
  await page.keyboard.type(`${password} `)
  await page.keyboard.press('Enter')
}

export const typeLeagueId: Step = async ({ friends, page }) => {
  await chooseWay(page, 'Received invite')
  await field(page, 'League ID').fill(friends.id)
}

export const typePassword: Step = async ({ friends, page }) => {
  await field(page, 'League Password').fill(friends.password ?? '')
  await field(page, 'League Password').press('Enter')
}

export const seeForm: Step = ({ page }) => field(page, 'Team Name').waitFor()

const nameTeam = async (page: Page) => {
  // arrive looks for the team by this name, so the two have to stay the same.
  await field(page, 'Team Name').fill('Night Owls')
  // The form can't be sent until the league has loaded.
  await page.getByRole('button', { disabled: false, name: 'Join free league' }).waitFor()
  await field(page, 'Team Name').press('Enter')
}

/** Waits until the app shows the guest's team, and checks its manager in the league. */
const arrive = async ({ friends, page }: Visit, role: ManagerRole = 'manager') => {
  await page.waitForURL(({ pathname }) => pathname === '/team')
  // A helper gets no team of their own, so none is found and the check below expects false. For a
  // manager, the team must exist and have an owner.
  const guest = friends.teams.find(({ name }) => name === 'Night Owls')
  assert.equal(Boolean(guest?.ownerUserId), role === 'manager')
  // The first team is the commissioner's. It has one co-manager after a helper has joined, and
  // none otherwise.
  assert.equal(friends.teams[0]?.coManagerUserIds.length, role === 'manager' ? 0 : 1)
}

export const join: Step = async (visit) => {
  await nameTeam(visit.page)
  await arrive(visit)
}

export const typeTeamName: Step = ({ page }) => field(page, 'Team Name').fill('Night Owls')

export const joinAsTyped: Step = async (visit) => {
  await button(visit.page, 'Join free league').click()
  await arrive(visit)
}

export const joinAsHelper: Step = async (visit) => {
  const { page } = visit
  await page.getByText('Help manage Team Casey').waitFor()
  await button(page, 'Join free league').click()
  await arrive(visit, 'comanager')
}

/** The name of the team is typed only once, before the league refuses the password. */
export const joinAfterWrongPassword: Step = async (visit) => {
  const { friends, page } = visit
  await chooseWay(page, 'Received invite')
  await typeKeys(visit, 'guessed')
  await nameTeam(page)
  await page.getByText('That password isn’t right').waitFor()
  await typeKeys(visit, friends.password ?? '')
  // Doesn't fill in the name again, so arrive finds the team only if the form has kept it.
  await joinAsTyped(visit)
}

export const findInDirectory: Step = async ({ friends, page, server }) => {
  const listing = { isForWinners: false, type: 'open' } as const
  // The league has to be published before the search, or the directory has no card to find.
  server.leagues.publishLeague({ ...listing, leagueId: friends.id, userId: FOUNDER.userId })
  await chooseWay(page, 'Fan leagues')
  await page.getByLabel('Search by league name').fill(friends.name)
  await page.getByLabel('Search by league name').press('Enter')
  await goOnBy(page.getByTestId('JOINABLE_LEAGUE_CARD').filter({ hasText: friends.name }))
  await button(page, 'Join league').waitFor()
}

/** The directory doesn't ask for a name. */
export const joinFromDirectory: Step = async ({ friends, page }) => {
  await button(page, 'Join league').click()
  await page.waitForURL(({ pathname }) => pathname === '/team')
  // Without a typed name, arrive couldn't find the guest's team. The owners are compared in the
  // order of the teams instead: first the commissioner, then the guest.
  assert.deepEqual(
    friends.teams.map(({ ownerUserId }) => ownerUserId),
    [FOUNDER.userId, NEWCOMER.userId],
  )
}
