import type { Jump } from './jumps'

const jump = jest.fn<void, unknown[]>()
const checked: Jump = jump

// The compiler is the judge: a wrong jump that it lets pass makes the line above it an error.
test('a jump has to hand over what its screen reads, and no more', () => {
  checked('trade-analyzer', { tradeId: '1' })
  checked('settings-navigator')
  checked('app-navigator', { screen: 'team-navigator', params: { screen: 'waivers' } })
  expect(jump).toHaveBeenCalledTimes(3)

  // @ts-expect-error missing
  checked('trade-analyzer')
  // @ts-expect-error wrongly typed
  checked('trade-analyzer', { tradeId: 1 })
  // @ts-expect-error unknown
  checked('trade-machine', { tradeId: '1' })
  // @ts-expect-error no such screen
  checked('trade-mashine')
  // @ts-expect-error missing inside a flow
  checked('propose-trade-navigator', { screen: 'propose-trade' })
  // @ts-expect-error a screen that its tab lacks
  checked('app-navigator', { screen: 'team-navigator', params: { screen: 'scoreboard' } })
})
