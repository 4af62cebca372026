/*
 * Checks `getStreamTitle` against a table with one row for each kind of title, including the empty
 * one of a main stream.
 */
import { getStreamTitle } from './streamTitles'

/**
 * Needs `altStream` too: the network alone would give an empty title, as the stream isn't Spanish.
 */
const VISION = { altStream: true, hostNetwork: 'VEDOVA1' }
const CLUBS = { awayTeam: 'GUL', homeTeam: 'SQU' }

test.each([
  ['an alternate presentation', { ...CLUBS, stream: VISION }, 'GUL at SQU with QOR Vision'],
  ['an alternate presentation without known clubs', { stream: VISION }, 'QOR Vision'],
  ['a Spanish stream', { ...CLUBS, stream: { language: ['es'] } }, 'Spanish | GUL at SQU'],
  ['any other alternate stream', { stream: { altStream: true } }, 'Alt Stream'],
  ['the main stream', { ...CLUBS, stream: { language: 'en' } }, ''],
  ['a show before the game', { stream: { preGame: true }, title: 'Warm-up' }, 'Warm-up'],
  ['the Brivio channel', { stream: { brivio: true } }, 'QOR Brivio'],
])('%s has the right title', (_name, titled, title) => expect(getStreamTitle(titled)).toBe(title))
