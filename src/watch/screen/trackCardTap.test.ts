/*
 * Spies on the shared analytics object and checks which link modules one tap reports, in order,
 * for two types of card.
 */
import { Analytics } from '@/config/analytics/Analytics'
import type { ShowCard } from '../channelChangerCard'
import { trackCardTap } from './trackCardTap'

const show = { id: 'a', image: '', startTime: 0, video: { title: 'A' } }

test.each<[ShowCard['cardType'], string[]]>([
  ['pregameshow', ['Channel Changer Card']],
  ['brivio', ['Channel Changer Card', 'Brivio Upsell']],
])('a tap on the card of a %s reports %j', (cardType, modules) => {
  // The spied method is shared by both rows, so the reset drops the calls of the previous one.
  const track = jest.spyOn(Analytics.shared, 'trackAction').mockReset()
  trackCardTap({ ...show, cardType }, 1, 3)
  expect(track.mock.calls.map(([action]) => action?.linkModule)).toEqual(modules)
})
