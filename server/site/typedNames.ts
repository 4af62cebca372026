// Keeps the names that are typed into the page of an offline draft until the league has saved them,
// so that they survive a reload and the back button. They replace only the names that were saved
// when the user typed them. If others have been saved since, the user chooses.
import { textOrEmpty, textsOrNone } from '@/util/conversions'
import { parseJson } from '@/util/parseJson'
import { type ReplyRecord, recordAt, recordsOf } from '@/util/shapeRecord'
import { onEachPage } from './formPage'
import { plainName } from './plainName'

/** Contains the teams. */
const findLeague = () => document.querySelector<HTMLElement>('[data-typed-for]')

const storageKey = () => `names typed for league ${findLeague()?.dataset.typedFor}`

/** Team → the names that were saved when the user typed → number of the field → what they typed. */
const readKept = () => recordAt(parseJson(localStorage.getItem(storageKey())))

const keep = (team: HTMLElement, saved: string, typed: ReplyRecord | undefined) => {
  const kept = readKept()
  const ofTeam = { ...recordAt(kept, team.id), [saved]: typed }
  localStorage.setItem(storageKey(), JSON.stringify({ ...kept, [team.id]: ofTeam }))
}

const fieldsOf = (team: HTMLElement) => [...team.querySelectorAll<HTMLInputElement>('[list]')]

/** The team's saved names, as a list in JSON. */
const savedIn = (team: HTMLElement) =>
  team.querySelector<HTMLInputElement>('[type=hidden]')?.value ?? ''

const keepField = (field: HTMLInputElement) => {
  const team = field.closest('details')
  if (!team) return
  const saved = savedIn(team)
  const { defaultValue, value } = field
  const change = { [fieldsOf(team).indexOf(field)]: value === defaultValue ? undefined : value }
  // Names typed in another tab are kept, too.
  keep(team, saved, { ...recordAt(readKept(), team.id, saved), ...change })
}

const fill = (team: HTMLElement, typed: ReplyRecord) => {
  fieldsOf(team).forEach((field, index) => {
    if (index in typed) field.value = textOrEmpty(typed[index])
  })
}

const findCount = (team: HTMLElement) => team.querySelector<HTMLElement>('[data-kept]')

/** Names of the players whom the team keeps from last season. */
const keepersOf = (team: HTMLElement) => textsOrNone(parseJson(findCount(team)?.dataset.kept ?? ''))

const countPlayers = (team: HTMLElement) => {
  const names = fieldsOf(team).filter(({ value }) => value.trim())
  const count = findCount(team)
  if (count) count.textContent = String(keepersOf(team).length + names.length)
}

/** The names of a team as the league would save them: without gaps, and without its keepers. */
const namesFrom = (team: HTMLElement, saved: string, typed: ReplyRecord) => {
  const keepers = keepersOf(team).map(plainName)
  return Object.values({ ...textsOrNone(parseJson(saved)), ...typed })
    .map((name) => textOrEmpty(name).trim())
    .filter((name) => name && !keepers.includes(plainName(name)))
}

const createButton = (text: string, press: () => void) => {
  const button = document.createElement('button')
  Object.assign(button, { className: 'quiet-button', textContent: text, type: 'button' })
  button.addEventListener('click', press)
  return button
}

/** Lets the user choose between the saved names and those typed before these were saved. */
const offer = (team: HTMLDetailsElement, saved: string, names: readonly string[]) => {
  const note = document.createElement('div')
  const message = document.createElement('p')
  message.className = 'message'
  message.textContent = `Other names have been saved since you typed these here: ${names.join(', ')}.`
  const end = () => {
    keep(team, saved, undefined)
    note.remove()
    fieldsOf(team)[0]?.focus()
  }
  const take = () => {
    fieldsOf(team).forEach((field, index) => {
      field.value = names[index] ?? ''
      keepField(field)
    })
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
  const now = savedIn(team)
  for (const [saved, typed] of recordsOf(readKept()[team.id])) {
    const names = namesFrom(team, saved, typed)
    const toSave = JSON.stringify(names)
    if (saved === now && toSave !== now) fill(team, typed)
    else if ([now, saved, '[]'].includes(toSave)) keep(team, saved, undefined)
    else offer(team, saved, names)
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
