/** @jest-environment node */
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { DRAFTER, MAIN_USER } from '../leagues/owners'
import { openTestServer, writeForm } from '../testing/testServer'

/**
 * Both tests use this server and its leagues, so what one changes is still changed in the other.
 */
const opened = openTestServer()
afterAll(async () => (await opened).server.close())

const get = async (page: string) => {
  const { server } = await opened
  return server.inject({ method: 'GET', url: `${LOCAL_LEAGUE.sitePath}/${page}` })
}

test('anybody can see a league’s standings and teams if its commissioner allows it', async () => {
  const { leagues } = await opened
  const { userId } = MAIN_USER
  const league = leagues.all.find(({ managerUserIds }) => managerUserIds.includes(userId))
  if (!league) throw new Error('The main user has no league')
  const { id: leagueId, name } = league
  // Any team of the league would do for the address of a team's page; the leader's points are also
  // looked for in the standings.
  const [first] = leagues.standings(leagueId)
  const pages = ['leagues', `leagues/${leagueId}`, `leagues/${leagueId}/${first?.teamId}`]
  const show = (isShown: string) =>
    leagues.editSettings({ edits: new Map([['viewable', isShown]]), leagueId, userId })

  // Leagues start out hidden: the list leaves out the name, and the league's own address answers
  // as if it didn't exist.
  expect((await get('leagues')).body).not.toContain(name)
  expect((await get(`leagues/${leagueId}`)).statusCode).toBe(404)
  show('1')
  // The answers come back in the order of `pages`, whichever is ready first.
  const [list, standings, team] = await Promise.all(pages.map(get))
  expect(list?.body).toContain(name)
  expect(standings?.body).toContain(`${first?.points.toFixed(2)} points`)
  // The team's page has one paragraph for each player, ending in "points", so the matches count
  // the players. The 7 has to be the week that the page picks by itself.
  expect(team?.body.match(/ points<\/p>/g)).toHaveLength(
    leagues.roster(leagueId, first?.teamId ?? '', 7).length,
  )
  // The setting is looked up at each request, so hiding the league closes its team pages at once.
  show('0')
  expect((await get(pages[2] ?? '')).statusCode).toBe(404)
})

test('managers choose their keepers on a page that shows the commissioner’s note', async () => {
  const { leagues, server } = await opened
  const league = leagues.all.find(({ name }) => name === 'Old Faithfuls')
  const team = league && leagues.teamOf(league.id, DRAFTER.userId)
  if (!league || !team) throw new Error('No league has keepers')
  // Two lines, one of them with angle brackets, show that the note is split into paragraphs and
  // escaped.
  league.settings.keeperLmNote = 'Two each.\nNo <kickers>.'
  // Posts a form and reads from the returned page what a browser would hold: the players in their
  // order, the ticked ones, and the session for the next form.
  const send = async (fields: Parameters<typeof writeForm>[0]) => {
    const url = `${LOCAL_LEAGUE.sitePath}/keepers`
    const { body, statusCode } = await server.inject({ method: 'POST', url, ...writeForm(fields) })
    // The pattern depends on the single space that the page writes after the value. For a box
    // without a tick the last group is undefined, so its player is in `players` but not in
    // `ticked`.
    const boxes = [...body.matchAll(/name="player" value="(\d+)" (checked)?/g)]
    return {
      body,
      players: boxes.map(([, id = '']) => id),
      session: /name="session" value="(.*?)"/.exec(body)?.[1] ?? '',
      status: statusCode,
      ticked: boxes.flatMap(([, id = '', checked]) => (checked ? id : [])),
    }
  }

  expect((await send({ email: DRAFTER.email, password: 'a guess' })).status).toBe(403)
  const { body, players, session } = await send({ email: DRAFTER.email, password: 'touchdown' })
  expect(body).toContain('<p>No &lt;kickers>.</p>')
  // From here on the session stands in for the e-mail address and password.
  const choice = { league: league.id, session, wish: 'save' }
  // Three players are one too many. The page must give the three ticks back, while the team itself
  // still has no choice.
  const refused = await send({ ...choice, player: players.slice(0, 3) })
  expect(refused.body).toContain('You can keep up to 2 players.')
  expect(refused.ticked).toEqual(players.slice(0, 3))
  expect(team.keeperIds).toBeUndefined()
  // The second and third players, not the first two, so that the result can't be mistaken for a
  // choice made from the top of the list.
  const saved = await send({ ...choice, player: players.slice(1, 3) })
  expect([saved.ticked, team.keeperIds]).toEqual([players.slice(1, 3), players.slice(1, 3)])
  // The user has left the league since they opened its page.
  await send({ ...choice, league: 'left', player: players.slice(0, 1) })
  // No team of the user belongs to that league, so the two saved players must still be there.
  expect(team.keeperIds).toEqual(players.slice(1, 3))

  // Being admitted to the draft locks the keepers. The form sent next has no players, so it would
  // clear the choice if it were still accepted.
  leagues.drafts.admit(league, team.id, DRAFTER.userId)
  const locked = await send(choice)
  expect(locked.body).toContain('Your keepers are locked.')
  expect(team.keeperIds).toEqual(players.slice(1, 3))

  // Teams that join a renewed league at an added place have no players yet.
  league.formerPlayerIds = {}
  // The form names no league, and the user's only team with keepers is shown directly.
  expect((await send({ session })).body).toContain('no players from last season')
})
