/*
 * Checks which address a provider's logo is loaded from, with the picker on and off.
 */
import { render, screen } from '@testing-library/react-native'
import { Image } from 'react-native'
import { FeatureService } from '@/config/features/FeatureService'
import { ProviderCard } from './ProviderCard'

// A recognisable host, so that a scaled logo's address can be told from the provider's own.
jest.mock('@/config/environment/hosts', () => ({
  ...jest.requireActual('@/config/environment/hosts'),
  cdnDomain: 'https://composer.test',
}))

const LOGO = 'https://ostrel.test/logo.png'

test.each([
  ['the picker’s logos come from their own addresses', true, LOGO],
  ['other logos are scaled by the composer', false, expect.stringMatching(/^https:\/\/composer\./)],
])('%s', (_name, hasPicker, uri) => {
  // Gives the same answer for every key, so the test doesn't depend on the one that is asked for.
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(hasPicker)
  render(<ProviderCard onPress={jest.fn()} provider={{ id: '1', logoUrl: LOGO, name: 'Ostrel' }} />)
  expect(screen.UNSAFE_getByType(Image).props.source.uri).toEqual(uri)
})
