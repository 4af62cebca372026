import { useState } from 'react'
import { ABTestService } from '@/config/abtests/ABTestService'
import { AB_TEST_TARGETS } from '@/config/abtests/abTestTargets'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { createQueue } from '@/util/coordination'
import { doesExist } from '@/util/values'
import { SettingsPage } from '../SettingsPage'
import { ABTestCell } from './ABTestCell'
import { ActionRow } from './ActionRow'

const service = ABTestService.shared

/** Empty until the tests have loaded. */
const readTests = () => AB_TEST_TARGETS.map(({ id }) => service.getABTest(id)).filter(doesExist)

/** Saves run one at a time, since each of them writes all overrides. */
const inTurn = createQueue()

const TestChoices = () => {
  const [tests, setTests] = useState(readTests)
  const change = async (save: () => Promise<unknown>) => {
    await inTurn(save)
    setTests(readTests())
  }
  return (
    <SettingsPage>
      <ActionRow
        accessibilityLabel="Reset"
        action="Reset"
        isFirst
        isLast
        onPress={() => change(() => service.clearOverrides())}
        title="Reset A/B Tests"
      />
      {tests.map((test) => (
        <ABTestCell
          abTest={test}
          key={test.id}
          overrideExperience={(id, experience) =>
            change(() => service.overrideExperience(id, experience))
          }
        />
      ))}
    </SettingsPage>
  )
}

/** Lets developers choose the variant of each A/B test on this device. */
export const ABTestsScreen = () => (appEnv() === AppEnvironments.Store ? null : <TestChoices />)
