// Keeps the names that are typed into the page of an offline draft until the league has saved them,
// so that they survive a reload and the back button. They replace only the names that were saved
// when the user typed them. If others have been saved since, the user chooses.
import { textsOrNone } from '@/util/conversions'
import { parseJson } from '@/util/parseJson'
import { recordAt } from '@/util/shapeRecord'
import { onEachPage } from './formPage'

/** What each field of a team contains. */
type Names = readonly string[]

/** Contains the teams. */
const findLeague = () => document.querySelector<HTMLElement>('[data-typed-for]')

const storageKey = () => `names typed for league ${findLeague()?.dataset.typedFor}`

/** Team → the number of its save that the user saw → the names after they had typed. */
const readKept = () => recordAt(parseJson(localStorage.getItem(storageKey())))

const keep = (team: HTMLElement, save: string, names: Names | undefined) => {
  const kept = readKept()
  const ofTeam = { ...recordAt(kept, team.id), [save]: names }
  localStorage.setItem(storageKey(), JSON.stringify({ ...kept, [team.id]: ofTeam }))
}

const fieldsOf = (team: HTMLElement) => [...team.querySelectorAll<HTMLInputElement>('[list]')]

/** The number of the save that the page shows. */
const saveOf = (team: HTMLElement) =>
  team.querySelector<HTMLInputElement>('[type=hidden]')?.value ?? ''

const keepField = (field: HTMLInputElement) => {
  const team = field.closest('details')
  if (!team) return
  const save = saveOf(team)
  const fields = fieldsOf(team)
  // Names typed in another tab are kept, too.
  const kept = textsOrNone(recordAt(readKept(), team.id)[save])
  const names = fields.map((one, index) =>
    one === field ? one.value : (kept[index] ?? one.defaultValue),
  )
  const isChanged = fields.some(({ defaultValue }, index) => names[index] !== defaultValue)
  keep(team, save, isChanged ? names : undefined)
}

/** A keeper's field stays hidden, unless the user had typed another name there. */
const fill = (team: HTMLElement, names: Names) => {
  for (const [index, field] of fieldsOf(team).entries()) {
    field.value = names[index] ?? ''
    field.hidden &&= field.value === field.defaultValue
  }
}

const countPlayers = (team: HTMLElement) => {
  const names = fieldsOf(team).filter(({ hidden, value }) => !hidden && value.trim())
  const count = team.querySelector<HTMLElement>('[data-kept]')
  if (count) count.textContent = String(Number(count.dataset.kept) + names.length)
}

const createButton = (text: string, press: () => void) => {
  const button = document.createElement('button')
  Object.assign(button, { className: 'quiet-button', textContent: text, type: 'button' })
  button.addEventListener('click', press)
  return button
}

/** Lets the user choose between the saved names and those typed before these were saved. */
const offer = (team: HTMLDetailsElement, save: string, names: Names) => {
  const fields = fieldsOf(team)
  const typed = names.filter(
    (name, index) => name.trim() && !(fields[index]?.hidden && fields[index].value === name),
  )
  const note = document.createElement('div')
  const message = document.createElement('p')
  message.className = 'message'
  message.textContent = `Other names have been saved since you typed these here: ${typed.join(', ')}.`
  const end = () => {
    keep(team, save, undefined)
    note.remove()
    fields.find(({ hidden }) => !hidden)?.focus()
  }
  const take = () => {
    fill(team, names)
    for (const field of fields) keepField(field)
    countPlayers(team)
    end()
  }
  note.append(
    message,
    createButton('Use the names you typed', take),
    createButton('Use the saved names', end),
  )
  team.querySelector('summary')?.after(note)
  team.open = true
}

const restore = (team: HTMLDetailsElement) => {
  const fields = fieldsOf(team)
  for (const [save, kept] of Object.entries(recordAt(readKept(), team.id))) {
    const names = textsOrNone(kept)
    const isSaved = fields.every(
      (field, index) => (names[index] ?? '').trim() === field.defaultValue,
    )
    const isEmpty = names.every((name) => !name.trim())
    if (save === saveOf(team)) fill(team, names)
    else if (isSaved || isEmpty) keep(team, save, undefined)
    else offer(team, save, names)
  }
  countPlayers(team)
}

document.addEventListener('input', ({ target: field }) => {
  const team = field instanceof HTMLInputElement && field.closest('details')
  if (!team) return
  keepField(field)
  countPlayers(team)
})

// Another tab may have replaced what was kept, or removed it. The names must still be there if the
// league refuses them, or if the user reloads this page.
for (const end of ['pagehide', 'submit']) {
  window.addEventListener(end, () => {
    for (const field of document.querySelectorAll<HTMLInputElement>('details [list]')) {
      if (field.value !== field.defaultValue) keepField(field)
    }
  })
}

onEachPage(() => {
  const teams = findLeague()?.querySelectorAll('details')
  // Once the season has started, the page has no teams to enter.
  if (teams?.length === 0) localStorage.removeItem(storageKey())
  teams?.forEach(restore)
})
