import type { Person } from '../season/types'

/** Has teams in several leagues and is the commissioner of one. */
export const MAIN_USER: Person = {
  gigyaUID: '5f0c6c1e7b6f4c1d9a52e1b0c3d4a601',
  userId: '1001',
  name: 'Robin Vale',
  email: 'robin@league.test',
  isAdministrator: false,
}

export const ADMINISTRATOR: Person = {
  gigyaUID: '5f0c6c1e7b6f4c1d9a52e1b0c3d4a602',
  userId: '1002',
  name: 'Avery Quill',
  email: 'office@league.test',
  isAdministrator: true,
}

/** Has no league at first. */
export const NEWCOMER: Person = {
  gigyaUID: '5f0c6c1e7b6f4c1d9a52e1b0c3d4a603',
  userId: '1003',
  name: 'Sam Orrin',
  email: 'newcomer@league.test',
  isAdministrator: false,
}

/** Has teams in leagues with different trade rules. */
export const TRADER: Person = {
  gigyaUID: '5f0c6c1e7b6f4c1d9a52e1b0c3d4a604',
  userId: '1004',
  name: 'Jules Arden',
  email: 'trader@league.test',
  isAdministrator: false,
}

/** Commissioner of a league that is still filling up before its first draft. */
export const FOUNDER: Person = {
  gigyaUID: '5f0c6c1e7b6f4c1d9a52e1b0c3d4a605',
  userId: '1005',
  name: 'Casey Thorne',
  email: 'founder@league.test',
  isAdministrator: false,
}

/** Won a league last season, so they can join leagues for past winners. */
export const CHAMPION: Person = {
  gigyaUID: '5f0c6c1e7b6f4c1d9a52e1b0c3d4a606',
  userId: '1006',
  name: 'Morgan Hale',
  email: 'champion@league.test',
  isAdministrator: false,
}

/** Has a team in a league for each kind of live draft. */
export const DRAFTER: Person = {
  gigyaUID: '5f0c6c1e7b6f4c1d9a52e1b0c3d4a608',
  userId: '1008',
  name: 'Kit Marlow',
  email: 'drafter@league.test',
  isAdministrator: false,
}

/** Has the maximum number of teams. */
export const COLLECTOR: Person = {
  gigyaUID: '5f0c6c1e7b6f4c1d9a52e1b0c3d4a607',
  userId: '1007',
  name: 'Toby Lark',
  email: 'collector@league.test',
  isAdministrator: false,
}
