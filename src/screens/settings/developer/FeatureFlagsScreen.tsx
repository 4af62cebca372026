/*
 * Shows a switch for each entry of `FEATURES` whose title matches the search, except in store
 * builds. `FeatureService` holds the actual values; the screen keeps a copy in its state and reads
 * all of them again after a save. Typing filters that copy and leaves the service alone. The
 * toggles and the reset both go through `change`, which puts them in the same queue.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { FlatList } from '@/components/scroll/lists'
import { SearchInput } from '@/components/textInput/SearchInput'
import { COLORS } from '@/components/theme/colors'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURES } from '@/config/features/features'
import { createQueue } from '@/util/coordination'
import { SwitchRow } from '../SwitchRow'
import { ActionRow } from './ActionRow'

const service = FeatureService.shared

/**
 * Builds new objects on each call, so setting the result as state makes React render the rows with
 * the service's present values.
 */
const readSwitches = () =>
  FEATURES.map((feature) => ({ ...feature, isOn: service.isFeatureEnabled(feature) }))

/** Saves run one at a time, since each of them writes all overrides. */
const inTurn = createQueue()

const FlagSwitches = () => {
  // The function is passed without being called, so React runs it for the first render only.
  const [switches, setSwitches] = useState(readSwitches)
  const [searchQuery, setSearchQuery] = useState('')
  const wanted = searchQuery.toLowerCase()
  // Both sides are in lower case, so `draft` finds a title that starts with `DRAFT - `. With
  // nothing typed, all flags stay in the list.
  const found = switches.filter(({ title }) => title.toLowerCase().includes(wanted))

  // Reads only after the queued save has finished, since an earlier read could bring back the old
  // values.
  const change = async (save: () => Promise<unknown>) => {
    await inTurn(save)
    setSwitches(readSwitches())
  }
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.container}>
      <View style={styles.band}>
        <View style={styles.search}>
          <SearchInput
            accessibilityLabel="Search for feature flags by name"
            onChangeText={setSearchQuery}
            placeholder="Search"
            value={searchQuery}
          />
        </View>
      </View>
      <FlatList
        contentContainerStyle={styles.column}
        data={found}
        keyExtractor={({ key }) => key}
        ListHeaderComponent={
          <ActionRow
            accessibilityLabel="Reset"
            action="Reset"
            isFirst
            isLast={found.length === 0}
            onPress={() => change(() => service.clearValues())}
            title="Reset Feature Flags"
          />
        }
        renderItem={({ index, item: { isOn, key, title } }) => (
          <SwitchRow
            accessibilityLabel={`${title} feature flag toggle`}
            isLast={index === found.length - 1}
            onValueChange={(value) => change(() => service.toggleKey(key, value))}
            title={title}
            value={isOn}
          />
        )}
      />
    </SafeAreaView>
  )
}

/** Lets developers switch features on this device. */
export const FeatureFlagsScreen = () =>
  appEnv() === AppEnvironments.Store ? null : <FlagSwitches />

/**
 * Added twice to the column's maximum width, because the padding lies inside that width: 16 more
 * outside leaves the rows the full `NARROW_CONTAINER_MAX_WIDTH`.
 */
const GAP = 8

const styles = StyleSheet.create({
  container: { backgroundColor: COLORS.WESTAR, flex: 1 },
  band: { backgroundColor: COLORS.CERULEAN, padding: 10 },
  // The field's "Cancel" is hard to read on the blue background.
  search: { backgroundColor: COLORS.WHITE, borderRadius: 8 },
  column: {
    alignSelf: 'center',
    maxWidth: NARROW_CONTAINER_MAX_WIDTH + 2 * GAP,
    padding: GAP,
    width: '100%',
  },
})
