import { StyleSheet, View } from 'react-native'
import { DatePicker } from '@/components/datePicker/DatePicker'
import { ListItem } from '@/components/list/ListItem'
import { SwitchRow } from '../SwitchRow'
import { alterTime, type Moment } from './alterTime'

interface Props {
  /** What the app takes for now, in milliseconds since 1970. */
  readonly timeTravel: number | undefined
  readonly updateTimeTravel: (timeTravel?: number) => void
}

/** Lets the real league's weeks and games stand as they do at another moment. */
export const TimeTravelRows = ({ timeTravel, updateTimeTravel }: Props) => {
  const isOn = Boolean(timeTravel)
  const now = new Date(timeTravel || Date.now())
  const travelTo = (moment: Moment) => updateTimeTravel(alterTime(moment).getTime())
  return (
    <>
      <SwitchRow
        accessibilityLabel="Time travel toggle"
        onValueChange={(value) => updateTimeTravel(value ? Date.now() : undefined)}
        title="Time Travel"
        value={isOn}
      />
      {isOn ? (
        <ListItem>
          <View style={styles.pickers}>
            <View style={styles.picker}>
              <DatePicker
                mode="date"
                selectedValue={now}
                valueChanged={(date) => travelTo({ date, time: now })}
              />
            </View>
            <View style={styles.picker}>
              <DatePicker
                mode="time"
                selectedValue={now}
                valueChanged={(time) => travelTo({ date: now, time })}
              />
            </View>
          </View>
        </ListItem>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  pickers: { flex: 1, flexDirection: 'row', gap: 8, paddingBottom: 16 },
  picker: { flex: 1 },
})
