/*
 * Opens a settings editor with a backend, a store and navigation around it, saves, and reads what
 * was sent. `openEditor` sets the replies and selects the league before it renders, so both are in
 * place for whatever the editor does on mounting. After `pressSave`, `sentSettings` and
 * `sentWhole` find the request bodies among the mock's calls by their HTTP method.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { httpRequest } from '@/platform/network/http'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { renderTools } from './renderTools'

type Members = Readonly<Record<string, unknown>>

interface Opened {
  readonly answers?: Parameters<typeof backend>[0]
  /** The choices that the game offers for each setting. */
  readonly catalogue?: Members
  readonly league?: Members
  readonly settings?: Members
}

/** Opens an editor of the commissioner’s tools, for league 7. */
export const openEditor = async (
  route: string,
  { answers, catalogue, league, settings = {} }: Opened = {},
) => {
  // `league` is spread after `settings`, so a `settings` member inside it wins.
  const reply = sampleReply(
    { [currentGameId]: [sampleLeague('7', { settings, ...league })] },
    { settings: catalogue },
  )
  backend({
    'game/settings': reply,
    'league/settings': reply,
    'league/standings': reply,
    ...answers,
  })
  const store = openStore()
  store.dispatch(setLeagueId('7'))
  renderTools(store, route)
  await settle()
  return store
}

export const pressSave = async () => {
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await settle()
}

/**
 * Each request with this method needs a JSON body; parsing throws if there is none.
 */
const sentBy = (method: string) =>
  jest
    .mocked(httpRequest)
    .mock.calls.filter(([, request]) => request?.method === method)
    .map(([, request]) => JSON.parse(String(request?.body)).data)

/** The settings in each PATCH request. */
export const sentSettings = () => sentBy('PATCH').map(({ attributes }) => attributes)

/** The `data` of each PUT request. */
export const sentWhole = () => sentBy('PUT')
