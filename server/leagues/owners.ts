import type { Person } from '../season/types'

/** Manages a team in most leagues and is the commissioner of one. */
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

/** Has no league yet. */
export const NEWCOMER: Person = {
  gigyaUID: '5f0c6c1e7b6f4c1d9a52e1b0c3d4a603',
  userId: '1003',
  name: 'Sam Orrin',
  email: 'newcomer@league.test',
  isAdministrator: false,
}
