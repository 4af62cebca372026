// Keeps the names that are typed into the page of an offline draft until the league has saved them,
// so that they survive a reload and the back button.
import { textOrEmpty } from '@/util/conversions'
import { parseJson } from '@/util/parseJson'
import { recordAt } from '@/util/shapeRecord'
import { onEachPage } from './formPage'

/** Contains the teams' fields. */
const findTeams = () => document.querySelector<HTMLElement>('[data-typed-for]')

const storageKeyOf = ({ dataset }: HTMLElement) => `names typed for league ${dataset.typedFor}`

const countPlayers = (teams: HTMLElement) => {
  for (const team of teams.querySelectorAll('details')) {
    const names = [...team.querySelectorAll('input')].filter(({ value }) => value.trim())
    const count = team.querySelector<HTMLElement>('[data-kept]')
    if (count) count.textContent = String(Number(count.dataset.kept) + names.length)
  }
}

const readKept = (key: string) => recordAt(parseJson(localStorage.getItem(key)))

document.addEventListener('input', ({ target: field }) => {
  const teams = findTeams()
  if (!(field instanceof HTMLInputElement && teams?.contains(field))) return
  const { defaultValue, id, value } = field
  const key = storageKeyOf(teams)
  // Names typed in another tab are kept, too.
  const names = { ...readKept(key), [id]: value === defaultValue ? undefined : value }
  localStorage.setItem(key, JSON.stringify(names))
  countPlayers(teams)
})

onEachPage(() => {
  const teams = findTeams()
  if (!teams) return
  const key = storageKeyOf(teams)
  if ('isSaved' in teams.dataset) localStorage.removeItem(key)
  const names = readKept(key)
  for (const field of teams.querySelectorAll('input')) {
    if (field.id in names) field.value = textOrEmpty(names[field.id])
  }
  countPlayers(teams)
})
