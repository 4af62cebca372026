/*
 * Checks how the TV providers of the sign-in are grouped, searched and narrowed to a network. A
 * single fixed state holds both sources, the identity platform's list and the picker's, and
 * `isPicker` decides which one is read. The tests compare names and titles only.
 */
import { getFeaturedProviders, getProviderSections } from './providerLists'

const named = (name: string) => ({ id: name, identityProviderGroupIds: ['1'], name })

/**
 * "ostrel" is in both groups, the others only in the first. Small initials check that sorting and
 * grouping ignore case. "Ostrich" matches "ost" too, but its `bridge_identifier` excludes it.
 */
const STATE = {
  identityProviderGroups: [
    { id: '1', name: 'QOR_MVPD' },
    { id: '2', name: 'FOX_MVPD' },
  ],
  identityProviders: [
    { ...named('ostrel'), identityProviderGroupIds: ['1', '2'] },
    named('Marrowby'),
    named('Ocean'),
    named('mirabeck'),
  ],
  status: '',
  synacorProviders: {
    alphabetical: {
      a: { bridge_identifier: 'a', displayName: 'Ostrel Cable', name: 'Lighthouse' },
      peacock: { bridge_identifier: 'peacock', name: 'Ostrich' },
    },
  },
}

test.each([
  ['all by first letter', false, '', { M: ['Marrowby', 'mirabeck'], O: ['Ocean', 'ostrel'] }],
  ['those that match a name', false, 'OST', { 'SEARCH RESULTS': ['ostrel'] }],
  ['none for an unknown name', false, 'zz', {}],
  [
    'those of the picker whose `displayName` matches, without streaming services',
    true,
    'ost',
    { 'SEARCH RESULTS': ['Lighthouse'] },
  ],
])('the list of providers shows %s', (_name, isPicker, sought, expected) => {
  const sections = getProviderSections(STATE, isPicker, sought)
  expect(
    Object.fromEntries(sections.map(({ data, title }) => [title, data.map(({ name }) => name)])),
  ).toEqual(expected)
})

// Only group "2" has this name, and only "ostrel" lists that group, so "O" is the single section
// left.
test('for a network, only the providers that carry it are offered', () => {
  const groups = { identityProviderGroupNames: ['FOX_MVPD'] }
  expect(getFeaturedProviders(STATE, false, groups).map(({ name }) => name)).toEqual(['ostrel'])
  expect(getProviderSections(STATE, false, '', groups)).toHaveLength(1)
})
