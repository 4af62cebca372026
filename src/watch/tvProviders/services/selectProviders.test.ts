/*
 * Checks which providers the selection keeps, by group and name for the identity platform's list,
 * and by `bridge_identifier` for the picker's.
 */
import { excludeStreamingIdentityProviders, getIdentityProviders } from './selectProviders'

/**
 * Provider 3 refers to a group that isn't in the state, so it never appears, even when "HARBOR"
 * matches its name. Provider 4 has no name: it is listed without a search, but a search drops it.
 */
const liveVideoState = {
  identityProviderGroups: [
    { id: 'g1', name: 'QOR_MVPD' },
    { id: 'g2', name: 'DUZ_MVPD' },
  ],
  identityProviders: [
    { id: '1', identityProviderGroupIds: ['g1', 'g2'], name: 'Harbor Cable' },
    { id: '2', identityProviderGroupIds: ['g2'], name: 'Sky High' },
    { id: '3', identityProviderGroupIds: ['gone'], name: 'Harbor Radio' },
    { id: '4', identityProviderGroupIds: ['g1'] },
  ],
  status: '',
}

test.each([
  ['all providers in a known group', {}, ['1', '2', '4']],
  ['no providers, if no group is allowed', { groupIds: [] }, []],
  ['the providers in a group', { groupNames: ['DUZ_MVPD'] }, ['1', '2']],
  ['the providers that match a name, in upper or lower case', { providerName: 'HARBOR' }, ['1']],
])('the search finds %s', (_name, wanted, ids) =>
  expect(getIdentityProviders({ ...wanted, liveVideoState }).map(({ id }) => id)).toEqual(ids),
)

test('the picker’s streaming services are left out, except one that also has television', () => {
  // The added `{}` shows that a provider without an identifier is kept.
  const providers = ['peacock', 'youtube', 'cable'].map((name) => ({ bridge_identifier: name }))
  expect(excludeStreamingIdentityProviders([...providers, {}])).toEqual([
    { bridge_identifier: 'youtube' },
    { bridge_identifier: 'cable' },
    {},
  ])
})
