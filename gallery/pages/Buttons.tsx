import { Button } from '@/components/button/Button'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Page, Specimen } from '../Page'

const LABELLED = [
  'primary',
  'secondary',
  'tertiary',
  'text',
  'urgent',
  'convert',
  'cta',
  'green',
  'orange',
  'semigray',
  'promo',
  'filter',
  'input',
  'tab',
  'watchLive',
  'watchLiveBrivio',
] as const

const GLYPHS = [
  'add',
  'cancel',
  'close',
  'compare',
  'drop',
  'sort',
  'swap',
  'trade',
  'waiver',
  'watch',
] as const

const nothing = () => undefined

export const Buttons = () => (
  <Page>
    {LABELLED.map((look) => (
      <Specimen key={look} name={look}>
        <Button accessibilityLabel={look} {...{ [look]: true }} onPress={nothing}>
          Set lineup
        </Button>
      </Specimen>
    ))}
    {GLYPHS.map((look) => (
      <Specimen key={look} name={look}>
        <Button accessibilityLabel={look} {...{ [look]: true }} onPress={nothing} />
      </Specimen>
    ))}
    <Specimen name="toggle">
      <Button accessibilityLabel="toggle" name={ICON_TYPES.GRID_VIEW} on onPress={nothing} toggle />
    </Specimen>
    <Specimen name="Disabled">
      <Button disabled>Set lineup</Button>
    </Specimen>
    <Specimen name="Loading">
      <Button loading>Set lineup</Button>
    </Specimen>
  </Page>
)
