import type { Jump } from './jumps'

const jump = jest.fn<void, unknown[]>()
const checked: Jump = jump

// The compiler checks this test: `@ts-expect-error` is an error if the jump below it compiles.
test('a jump compiles only with the parameters of its screen', () => {
  checked('trade-analyzer', { tradeId: '1' })
  checked('settings-navigator')
  checked('app-navigator', { screen: 'team-navigator', params: { screen: 'waivers' } })
  expect(jump).toHaveBeenCalledTimes(3)

  // @ts-expect-error a missing parameter
  checked('trade-analyzer')
  // @ts-expect-error a parameter of the wrong type
  checked('trade-analyzer', { tradeId: 1 })
  // @ts-expect-error an unknown parameter
  checked('trade-machine', { tradeId: '1' })
  // @ts-expect-error no such screen
  checked('trade-mashine')
  // @ts-expect-error a missing parameter inside a flow
  checked('propose-trade-navigator', { screen: 'propose-trade' })
  // @ts-expect-error a screen that its tab lacks
  checked('app-navigator', { screen: 'team-navigator', params: { screen: 'scoreboard' } })
})
