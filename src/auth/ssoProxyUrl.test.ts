import { environmentConfig } from '@/config/environment/environmentConfig'
import { Gigya } from './Gigya'
import { getSSOProxyUrl } from './ssoProxyUrl'

test('the address of an account page contains the signature and the given parameters', async () => {
  const account = { UID: 'robin', UIDSignature: 'signed', signatureTimestamp: '17' }
  jest.spyOn(Gigya, 'getAccount').mockResolvedValue(account)
  const { gigyaApiKey: key, qorIdPath: site } = environmentConfig.production
  const address = await getSSOProxyUrl({
    environment: 'production',
    path: '/account',
    params: { partner: 'club', icampaign: 'settings' },
  })
  const destination = encodeURIComponent(`${site}/account?gig_apiKey=${key}`)
  expect(address).toBe(
    `${site}/sso/proxy?apiKey=${key}&destination=${destination}&partner=club` +
      '&signatureTimestamp=17&siteName=qor%20vuzazad%20app&uid=robin&uidSignature=signed' +
      '&icampaign=settings',
  )
})
