/** @jest-environment node */
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { addTeam } from '../leagues/membership'
import { CHAMPION, FOUNDER, NEWCOMER, TRADER } from '../leagues/owners'
import { BENCH } from '../leagues/rosters/slots'
import { nameOf } from '../season/people'
import type { Position } from '../season/types'
import { openTestServer, writeForm } from '../testing/testServer'

/**
 * One server for all tests here, so leagues and saved names from one test are still there in the
 * next. The tests that create leagues use different commissioners, so each sign-in leads straight
 * to the form of the new league.
 */
const opened = openTestServer()
afterAll(async () => (await opened).server.close())

const { userId } = FOUNDER

/**
 * Posts a form as a browser would and picks the answer apart with patterns. These depend on the
 * order of the attributes in the page's HTML, so a change there can break them.
 */
const send = async (fields: Parameters<typeof writeForm>[0]) => {
  const { server } = await opened
  const url = `${LOCAL_LEAGUE.sitePath}/offline-draft`
  const { body, statusCode } = await server.inject({ method: 'POST', url, ...writeForm(fields) })
  const readHtml = (text = '') => text.replaceAll('&quot;', '"').replaceAll('&lt;', '<')
  const hidden = body.matchAll(/type="hidden" name="(.*?)" value="(.*?)"/g)
  return {
    body,
    /** What the page's form sends unseen, such as the names that were saved when it was opened. */
    fields: Object.fromEntries([...hidden].map(([, name, value]) => [name, readHtml(value)])),
    messages: [...body.matchAll(/<p class="message">(.*?)<\/p>/g)].map(([, text]) => text),
    session: /name="session" value="(.*?)"/.exec(body)?.[1] ?? '',
    status: statusCode,
  }
}

/**
 * Signing in is a post to the same address, with an e-mail and password instead of a session.
 */
const signIn = (email: string, password = 'touchdown') => send({ email, password })

test('only the commissioner can enter the teams of an offline draft, which then play the season', async () => {
  const { leagues, login, season } = await opened
  const league = leagues.all.find(({ name }) => name === 'First Draft Friends')
  if (!league) throw new Error('No league waits for its draft')
  const { id: leagueId } = league
  // Nothing to enter yet, because the league only counts once its draft type is offline.
  expect((await signIn(FOUNDER.email)).body).toContain('None of your leagues')
  leagues.editSettings({ leagueId, userId, edits: new Map([['draftType', 'offline']]) })

  expect((await signIn(FOUNDER.email, 'a guess')).status).toBe(403)
  const { session } = await signIn(FOUNDER.email)
  const wish = { fill: '1', league: leagueId, wish: 'start' }
  // A valid session of somebody else. The league's id in the form doesn't help them: the page
  // looks only among the leagues that the session's user manages.
  const { token: foreign } = (await login(NEWCOMER.email)).data.sessionInfo
  expect((await send({ ...wish, session: foreign })).body).toContain('None of your leagues')
  expect(league.isDrafted).toBe(false)

  const [mine, other] = league.teams
  if (!mine || !other) throw new Error('The league is empty')
  const best = (position: Position, count: number) =>
    season.players.filter((player) => player.position === position).slice(0, count)
  // Eight kickers are one more than a team can hold, so the last one, `kickers[7]`, must be
  // refused.
  const [star, ...kickers] = [...best('QB', 1), ...best('K', 8)].map(nameOf)
  // The second team enters the star in capitals and with a space in front, which must still count
  // as the same player.
  const entered = {
    [`team-${mine.id}`]: [star ?? '', '<script>"Nobody"'],
    [`team-${other.id}`]: [` ${star?.toUpperCase()}`, ...kickers],
  }
  // Opens the form without a wish, to get the save number of each team. A team sent without its
  // number is skipped when saving.
  const { fields } = await send({ league: leagueId, session })
  const refused = await send({ ...fields, ...wish, ...entered })
  expect(refused.messages).toEqual([
    `${mine.name}: we don’t know a player called “&lt;script>&quot;Nobody&quot;”.`,
    `${star} is already on ${mine.name}.`,
    `${other.name} has no place for ${kickers[7]}, K.`,
  ])
  expect(refused.body).toContain('value="&lt;script>&quot;Nobody&quot;"')
  expect(refused.body).toContain('name="fill" value="1" checked')

  const right = { [`team-${mine.id}`]: [star ?? ''], [`team-${other.id}`]: kickers.slice(0, 7) }
  // The refused attempt had already saved its names, so the save numbers rose from 0 to 1. The
  // form must therefore continue from `refused.fields`; the older `fields` would be turned down as
  // outdated. An empty `fill` switches off filling, so one player of 15 leaves 14 to find.
  const short = await send({ ...refused.fields, ...wish, ...right, fill: '' })
  expect(short.messages[0]).toBe(`${mine.name} still needs 14 more players.`)
  // What has been saved is still there after a new sign-in.
  expect((await signIn(FOUNDER.email)).body).toContain(`value="${star}"`)

  // The same names as before, so no new save is made, but now free places are filled and the
  // season can start.
  const { body } = await send({ ...short.fields, ...wish, ...right })
  expect(body).toContain('All teams have their players')
  expect([league.phase, league.maxTeams]).toEqual(['inseason', 4])
  // The first answer may have been lost.
  expect((await send({ ...short.fields, ...wish, ...right })).body).toContain(
    'All teams have their players',
  )
  const { startWeek } = league.calendar
  for (const { id } of league.teams)
    expect(leagues.roster(leagueId, id, startWeek)).toHaveLength(15)
  const [quarterback] = best('QB', 1)
  // The star must stay with the team that entered him, although filling chose most of the other
  // players.
  expect(leagues.ownerOf(leagueId, quarterback?.id ?? '', startWeek)).toBe(mine.id)
})

test('two commissioners can each enter some of the teams, but not replace each other’s names unseen', async () => {
  const { leagues } = await opened
  const league = leagues.createLeague({ name: 'Two Desks', userId })
  league.settings.draftType = 'offline'
  addTeam(league, NEWCOMER)
  const [first = '', second = ''] = league.teams.map(({ id }) => `team-${id}`)
  const { fields } = await signIn(FOUNDER.email)
  const save = { ...fields, wish: 'save' }
  await send({ ...save, [first]: ['Ann'], [second]: [''] })
  // Sent from the same page as the save before, so both teams still show save 0. The empty first
  // team equals save 0, counts as unchanged and keeps "Ann". The second team's latest save is
  // still 0, so "Ben" is stored as its save 1.
  const later = await send({ ...save, [first]: [''], [second]: ['Ben'] })
  expect(later.body).toContain('value="Ann"')
  expect(later.body).toContain('value="Ben"')

  const both = { [first]: ['Cy'], [second]: ['Ben', 'Di'] }
  // Both teams are at save 1 by now, but this form still shows 0 and has names that match neither
  // save. Starting must refuse this just as saving does, and a refusal stores nothing, so both
  // rounds give the same messages.
  for (const wish of ['save', 'start']) {
    const refused = await send({ ...save, ...both, wish })
    expect(refused.messages).toEqual([
      expect.stringMatching(/other names have been saved.* You entered: Cy\.$/),
      expect.stringMatching(/other names have been saved.* You entered: Ben, Di\.$/),
    ])
  }
  // The form from `later` shows save 1 for both teams, so its sender has seen "Ann" and may
  // replace her.
  const chosen = await send({ ...later.fields, ...both, wish: 'save' })
  expect(chosen.messages).toEqual([])
  expect(chosen.body).toContain('value="Cy"')
})

test('keepers that a manager chooses meanwhile neither refuse the entered names nor remove any', async () => {
  const { leagues, season } = await opened
  const league = leagues.createLeague({ name: 'Old Desk', userId: CHAMPION.userId })
  const [team] = league.teams
  const [star, other] = season.players
  if (!team || !star || !other) throw new Error('Nobody to keep')
  Object.assign(league.settings, { draftType: 'offline', numKeeperPlayers: '2' })
  league.formerPlayerIds = { [team.id]: [star.id, other.id] }
  const names = [nameOf(star), 'Ben']
  const field = `team-${team.id}`
  const save = (page: Awaited<ReturnType<typeof send>>, entered: readonly string[]) =>
    send({ ...page.fields, [field]: entered, wish: 'save' })
  // Names in visible fields only. Empty fields don't match, as the pattern needs at least one
  // character and each field has its own line.
  const shown = ({ body }: Awaited<ReturnType<typeof send>>) =>
    [...body.matchAll(/list="players".*? value="(.+?)" (hidden)?/g)].flatMap(([, name, hidden]) =>
      hidden ? [] : name,
    )
  const page = await save(await signIn(CHAMPION.email), names)
  expect(shown(page)).toEqual(names)

  // Set after `page` was opened, so the next save comes from a form that doesn't know about the
  // keepers yet.
  team.keeperIds = [star.id, other.id]
  const saved = await save(page, [...names, 'Cy'])
  expect(saved.messages).toEqual([])
  // The star's field is hidden because he is now a keeper, and the other keeper hides an empty
  // field. The count is 4: two keepers, "Ben" and "Cy".
  expect(shown(saved)).toEqual(['Ben', 'Cy'])
  expect(saved.body).toContain('>4</span> of 15 players')
  // The manager changes their mind.
  team.keeperIds = []
  // The star's name was only hidden, never deleted, so it returns to its old place.
  expect(shown(await signIn(CHAMPION.email))).toEqual([...names, 'Cy'])
})

test('each player has a field, even if the league has got more places since the last save', async () => {
  const { leagues } = await opened
  const league = leagues.createLeague({ name: 'Long Bench', userId: TRADER.userId })
  league.settings.draftType = 'offline'
  const field = `team-${league.teams[0]?.id}`
  const { fields } = await signIn(TRADER.email)
  const save = (names: readonly string[]) => send({ ...fields, [field]: names, wish: 'save' })
  const countFields = ({ body }: Awaited<ReturnType<typeof send>>) =>
    body.split('list="players"').length - 1
  expect(countFields(await save(['Ann']))).toBe(15)
  // The names were saved with 15 fields. Two more places on the bench must add two empty fields to
  // them when the form is shown again.
  league.slots = { ...league.slots, [BENCH]: 8 }
  expect(countFields(await signIn(TRADER.email))).toBe(17)
})
