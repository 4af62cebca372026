/*
 * Tests `I18nService` with the app's own texts, joined with small server texts made up here.
 * `configOf` wraps those in a config state, the resources function turns that into texts by
 * language, and `speak` starts a service with them. The tests then look up keys, some of them
 * after a second `initI18n` or `addTexts`.
 */
import type { Bootstrap } from '@/store/configSlice'
import { I18nService } from './i18nService'
import { langResources } from './langResources'
import { startResources } from './startResources'

const configOf = (bootstrap: Bootstrap) => ({ status: 'CONFIG_GET_BOOTSTRAP_SUCCESS', bootstrap })

/**
 * Each call makes a new service, since only the first `initI18n` of a service takes resources.
 */
const speak = async (lang: string, bootstrap: Bootstrap = {}, resources = langResources) => {
  const texts = new I18nService()
  await texts.initI18n({ resources: resources({ configState: configOf(bootstrap) }), lang })
  return texts
}

test('texts follow a change of language', async () => {
  const texts = await speak('es')
  expect(texts.t('global.weekNumber', { week: 5 })).toBe('Semana 5')
  // The empty resources are ignored here. If they replaced the texts, the last lookup would give
  // ''.
  await texts.initI18n({ resources: {}, lang: 'en' })
  expect(texts.language()).toBe('en')
  expect(texts.t('global.weekNumber', { week: 5 })).toBe('Week 5')
})

test("the server's texts replace whole groups, and English fills the gaps", async () => {
  const texts = await speak('es', {
    'es.navigation.feed': 'Noticias',
    'en.upsell.lines.0': 'Play {{count}} games',
    'en.upsell.lines.1': 'For free',
  })
  expect(texts.t('navigation.feed')).toBe('Noticias')
  // The server's Spanish group has only `feed`, so the app's Spanish text for `players` is gone
  // too.
  expect(texts.t('navigation.players')).toBe('Players')
  expect(texts.t('global.week')).toBe('Semana')
  expect(texts.tArray('upsell.lines', { count: 3 })).toEqual(['Play 3 games', 'For free'])
})

test('texts added later don’t replace the server’s', async () => {
  const texts = await speak('es', { 'es.scoreboard.title': 'Marcador' }, startResources)
  expect(texts.t('waiversScreen.pending')).toBe('')
  // `scoreboard` already exists in Spanish, so it is kept whole, and `minRemaining` still comes
  // from English.
  texts.addTexts(langResources({ configState: undefined }))
  expect(texts.t('waiversScreen.pending')).toBe('Pendientes')
  expect(texts.t('scoreboard.title')).toBe('Marcador')
  expect(texts.t('scoreboard.minRemaining')).toBe('Min. Remaining')
})

test('a missing text is empty or the given default, and keys can have slashes', async () => {
  const texts = await speak('en')
  expect(texts.t('navigation.nowhere')).toBe('')
  expect(texts.t('navigation.nowhere', {}, 'Somewhere')).toBe('Somewhere')
  expect(texts.tArray('navigation.nowhere')).toEqual([])
  expect(texts.exists({ key: 'slotPositions.Q/R/W/T' })).toBe(true)
})

test('inserted values keep special characters, and can be shown in capitals', async () => {
  const texts = await speak('en', {
    'en.team.title': 'Go {{team}}',
    'en.team.loud': 'Go {{team, uppercase}}',
  })
  // `$&` stands for the match in a JavaScript replacement string, and `{{week}}` and `$t(...)`
  // look like template syntax. None of them may be expanded.
  const team = '<b>A & B</b> $& {{week}} $t(global.week)'
  expect(texts.t('team.title', { team })).toBe(`Go ${team}`)
  expect(texts.t('team.loud', { team: 'Puffins' })).toBe('Go PUFFINS')
})
