import { StyleSheet, View } from 'react-native'
import { DatePicker } from '@/components/datePicker/DatePicker'
import { ListItem } from '@/components/list/ListItem'
import { SwitchRow } from '../SwitchRow'

interface Props {
  /** The selected time, in ms since 1970; missing while time travel is off. */
  readonly timeTravel: number | undefined
  readonly updateTimeTravel: (timeTravel?: number) => void
}

/** Lets developers see the real league's week and games as they are at another time. */
export const TimeTravelRows = ({ timeTravel, updateTimeTravel }: Props) => {
  const isOn = Boolean(timeTravel)
  const now = new Date(timeTravel || Date.now())
  /** Combines the day of `date` with the time of `time`, in the device's time zone. */
  const travelTo = (date: Date, time: Date) => {
    const moment = new Date(date)
    moment.setHours(time.getHours(), time.getMinutes(), time.getSeconds(), 0)
    updateTimeTravel(moment.getTime())
  }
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
                valueChanged={(date) => travelTo(date, now)}
              />
            </View>
            <View style={styles.picker}>
              <DatePicker
                mode="time"
                selectedValue={now}
                valueChanged={(time) => travelTo(now, time)}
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
