/*
 * Checks which ads are requested for a series of drafts, and which one is shown on leaving. Both
 * cases share the state of the leavingAd module, and the showAd call at the end of the first
 * clears it for the second.
 */
import { TEST_INTERSTITIAL } from '@/config/ads/adUnits'
import { FeatureService } from '@/config/features/FeatureService'
import { NavigationService } from '@/navigation/NavigationService'
import { isAdAvailable } from '@/platform/services/adBanner'
import { loadAd, showAd } from './leavingAd'

jest.mock('@/platform/services/adBanner', () => ({ isAdAvailable: jest.fn(async () => true) }))

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation()
/**
 * The first path comes twice, as when the headers of two tabs ask for the same ad.
 */
const DRAFTS = ['/draft/completed', '/draft/completed', '/mockdraft/completed']

test.each([
  ['each kind of draft has its own ad, requested once', false, DRAFTS.slice(1), DRAFTS[2]],
  [
    'tests use the ad service’s own unit for all drafts',
    true,
    [TEST_INTERSTITIAL],
    TEST_INTERSTITIAL,
  ],
])('%s', async (_name, isTest, requested, adUnitId) => {
  jest.mocked(isAdAvailable).mockClear()
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(isTest)
  for (const path of DRAFTS) await loadAd(path)
  const units = jest.mocked(isAdAvailable).mock.calls.map(([{ unitId }]) => unitId)
  // Only the end is compared, since the requested unit may have something in front of the path.
  expect(units).toEqual(requested.map((unit) => expect.stringMatching(new RegExp(`${unit}$`))))
  expect(units[0]?.startsWith('/')).toBe(!isTest)
  showAd()
  expect(navigate).toHaveBeenLastCalledWith('ad-interstitial', { adUnitId })
})
