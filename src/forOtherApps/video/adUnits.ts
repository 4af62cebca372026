// The ad units of video players outside this app.

export { adNetworkId } from '@/config/environment/constants'

export const adAccountId = 'QORMobile'

/** Names the QOR Network to advertisers. */
export const adTitle = 'qornetwork'
