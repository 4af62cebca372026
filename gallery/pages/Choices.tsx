/*
 * Shows the controls with which a user picks a value: dropdowns, option sheets, a stepper, tick
 * boxes, radio buttons, a range slider and a date picker. Small wrapper components hold the chosen
 * value in their own state and hand it back to the control, so two specimens of the same wrapper
 * do not affect each other. Controls that only need to be seen in a fixed condition are written
 * directly in the page, without state. The entries of LOOKS are props that run through both the
 * dropdowns and the option sheets, and they also supply the specimen names.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Checkbox } from '@/components/checkbox/Checkbox'
import { DatePicker } from '@/components/datePicker/DatePicker'
import { CustomDropdown } from '@/components/dropdown/CustomDropdown'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { RadioButton } from '@/components/radioButton/RadioButton'
import { RangeSlider } from '@/components/rangeSlider/RangeSlider'
import { THUMB } from '@/components/rangeSlider/SliderThumb'
import { Stepper } from '@/components/stepper/Stepper'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { dateOption } from '@/util/dateOptions'
import { range } from '@/util/values'
import { Page, Specimen } from '../Page'

/**
 * Entries are spread as props into a dropdown. Keep to one key at most per entry, because nameOf
 * reads the first key alone and its result serves as the React key.
 */
const LOOKS = [{}, { filter: true }, { secondary: true }, { tertiary: true }]
/**
 * The first property name becomes the label: { filter: true } gives 'filter', and the empty object
 * has no key, so it falls back to 'default'.
 */
const nameOf = (look: object) => Object.keys(look)[0] ?? 'default'
/**
 * Tests whether the key is present and ignores its value, so { secondary: false } would count as
 * well.
 */
const isOnGrey = (look: object) => 'secondary' in look

/**
 * Built once when the module loads and shared by the week dropdowns, since the options depend on
 * no state.
 */
const weeks = range(1, 14).map((week) => (
  <Dropdown.Option key={week} label={`Week ${week}`} value={week} />
))

/**
 * The look is spread last, so a specimen can add props such as enabled or errorText and can also
 * replace the label, the value or the handler set before it.
 */
const KeeperDay = (look: Partial<ComponentProps<typeof DatePicker>>) => {
  // Months count from zero in this constructor, so 8 means September and the day is 1 September
  // 2026 in local time. The function form creates the date on the first render and not again on
  // later ones.
  const [day, setDay] = useState(() => new Date(2026, 8, 1))
  return <DatePicker label="Keeper Lock Date" selectedValue={day} valueChanged={setDay} {...look} />
}

/**
 * The accessibility label includes the name of the look, which tells the otherwise equal dropdowns
 * on the page apart.
 */
const WeekDropdown = ({ look }: { readonly look: object }) => {
  const [week, setWeek] = useState(3)
  return (
    <Dropdown
      {...look}
      accessibilityLabel={`Week, ${nameOf(look)}`}
      onValueChange={setWeek}
      selectedValue={week}
    >
      {weeks}
    </Dropdown>
  )
}

/**
 * Instants in UTC, so the local calendar day can differ from the one written here. They are mapped
 * with dateOption passed directly, which means it also receives the index and the array as further
 * arguments.
 */
const DRAFT_DAYS = ['2026-08-28T23:00:00Z', '2026-08-29T23:00:00Z', '2026-09-03T23:00:00Z']

const DraftDay = () => {
  const [day, setDay] = useState('')
  // Undefined stands for no choice. The text below compares with undefined and not by truthiness,
  // because index 0 is a valid place and would otherwise read as not chosen.
  const [place, setPlace] = useState<number>()
  // Keeps both arguments of the callback, so that the text can show the reported index next to the
  // value. React applies the two updates in one render, and the pair is not seen half changed.
  const choose = (chosen: string, index: number) => {
    setDay(chosen)
    setPlace(index)
  }
  return (
    <>
      <Dropdown label="Draft date" onValueChange={choose} selectedValue={day}>
        <Dropdown.Option label="" value="" />
        {DRAFT_DAYS.map(dateOption).map(({ label, value }) => (
          <Dropdown.Option key={value} label={label} value={value} />
        ))}
      </Dropdown>
      <Text detail>{place === undefined ? 'Not chosen yet' : `Choice ${place}: ${day}`}</Text>
    </>
  )
}

/**
 * The first option leaves out detail and shortLabel while the others have both, so the sheet is
 * shown with short and full entries side by side.
 */
const DURATIONS = [
  { label: 'This week', value: 'week' },
  { detail: 'Weeks 4 to 7', label: 'Next four weeks', shortLabel: '4 weeks', value: 'month' },
  { detail: 'Weeks 4 to 17', label: 'Rest of season', shortLabel: 'ROS', value: 'season' },
]

const DurationDropdown = ({ look }: { readonly look: object }) => {
  // Must equal the value of one of the DURATIONS, here the third, for the control to start with a
  // matching option.
  const [duration, setDuration] = useState('season')
  return (
    <CustomDropdown
      {...look}
      accessibilityLabel={`Duration, ${nameOf(look)}`}
      onChange={setDuration}
      options={DURATIONS}
      value={duration}
    />
  )
}

/**
 * Defined outside LogoDropdown, so renderListHeader receives the same function on each render.
 */
const LogoNote = () => (
  <Text detail style={styles.note}>
    Everybody in the league sees it.
  </Text>
)

/**
 * Serves both as an option in the list and as the value that choose compares with. Sharing the
 * constant keeps the two equal when the wording changes.
 */
const CLUB_LOGO = 'Use a club logo'

/** A dropdown with an option that opens another screen. */
const LogoDropdown = () => {
  // ParamListBase accepts any string as a route name, so the compiler does not check that
  // 'Contents' exists. Renaming that screen requires a change here too.
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>()
  const [logo, setLogo] = useState('')
  // Label and value are the same string for these options, so the value stored here can be shown
  // directly as the button's text. The choice is stored for the club logo as well, before the
  // other screen opens.
  const choose = (chosen: string) => {
    setLogo(chosen)
    if (chosen === CLUB_LOGO) navigate('Contents')
  }
  return (
    <CustomDropdown
      onChange={choose}
      options={['Take a photo', 'Choose a photo', CLUB_LOGO].map((label) => ({
        label,
        value: label,
      }))}
      renderButton={(open) => (
        <Button onPress={open} secondary>
          {logo || 'Change team logo'}
        </Button>
      )}
      renderListHeader={LogoNote}
      value={logo}
    />
  )
}

const Divisions = () => {
  // Stays between 2 and 4: it starts at 3, moves by one, and the matching button is disabled at
  // either end. The equality checks suffice only while the start lies within those bounds and the
  // step remains 1.
  const [count, setCount] = useState(3)
  return (
    <Stepper
      onStepDown={() => setCount(count - 1)}
      onStepUp={() => setCount(count + 1)}
      stepDownDisabled={count === 2}
      stepUpDisabled={count === 4}
      value={count}
    />
  )
}

const Pick = () => {
  // The handler negates what it receives, so it treats the argument as the state before the press:
  // false comes in and true is stored.
  const [isPicked, setPicked] = useState(false)
  return (
    <Checkbox
      accessibilityLabel="Round 2, pick 7"
      checked={isPicked}
      hitSlop={{ bottom: 12, left: 12, right: 12, top: 12 }}
      onValueChange={(wasPicked) => setPicked(!wasPicked)}
    />
  )
}

const FORMATS = ['Any', 'Standard', 'Salary Cap']

const DraftFormat = () => {
  // One string holds the choice for the whole group. Choosing 'Any' therefore unticks 'Standard'
  // without further code, as checked is worked out by comparison for each row.
  const [chosen, setChosen] = useState('Standard')
  // Returns an array and not a single element, which is why each row needs a key.
  return FORMATS.map((format) => (
    <View key={format} style={styles.format}>
      <RadioButton
        accessibilityLabel={format}
        checked={format === chosen}
        onValueChange={() => setChosen(format)}
      />
      <Text>{format}</Text>
    </View>
  ))
}

/**
 * Overrides two parts of the radio button, its container and its dot. The same object goes to a
 * checked and an unchecked button.
 */
const GOLD = {
  container: { borderColor: COLORS.BUDDAH_GOLD },
  dot: { backgroundColor: COLORS.BUDDAH_GOLD },
}

/**
 * Doubling makes the labels even numbers starting at 2 × 2 = 4, which agrees with the slider's min
 * of 4 and step of 2. Change these together, or the scale no longer describes the slider.
 */
const SIZES = range(2, 10).map((pairs) => pairs * 2)

const LeagueSize = ({ disabled }: { readonly disabled?: boolean }) => {
  // Both ends live in one state value, so a slide replaces them together. The type argument is
  // needed because a bare [8, 12] would be inferred as number[], which has no fixed length. The
  // state changes on onSlideEnd, so the text below follows once a slide has finished.
  const [[low, high], setSizes] = useState<readonly [number, number]>([8, 12])
  return (
    <>
      <View style={styles.scale}>
        {SIZES.map((size) => (
          <Text detail key={size} style={styles.size}>
            {size}
          </Text>
        ))}
      </View>
      <RangeSlider
        disabled={disabled}
        high={high}
        highLabel="Most teams"
        low={low}
        lowLabel="Fewest teams"
        max={20}
        min={4}
        onSlideEnd={(...sizes) => setSizes(sizes)}
        step={2}
      />
      <Text detail>{`${low} to ${high} teams`}</Text>
    </>
  )
}

/**
 * LOOKS is mapped twice with the same keys. That causes no clash, because React compares keys
 * within one array and the two maps yield separate arrays.
 */
export const Choices = () => (
  <Page>
    {LOOKS.map((look) => (
      <Specimen key={nameOf(look)} name={`Dropdown, ${nameOf(look)}`} dark={isOnGrey(look)}>
        <WeekDropdown look={look} />
      </Specimen>
    ))}
    <Specimen name="Nothing chosen">
      <DraftDay />
    </Specimen>
    <Specimen name="Error">
      <Dropdown errorText="Choose a number of teams." label="Teams" />
    </Specimen>
    <Specimen name="Disabled">
      <Dropdown enabled={false} label="Scoring" selectedValue="ppr">
        <Dropdown.Option label="Full point per reception" value="ppr" />
      </Dropdown>
    </Specimen>
    <Specimen name="A long choice">
      <Dropdown label="Playoffs" selectedValue={15}>
        <Dropdown.Option
          label="Weeks 15, 16 and 17: six teams, one week for each round"
          value={15}
        />
      </Dropdown>
    </Specimen>
    {LOOKS.map((look) => (
      <Specimen key={nameOf(look)} name={`Option sheet, ${nameOf(look)}`} dark={isOnGrey(look)}>
        <DurationDropdown look={look} />
      </Specimen>
    ))}
    <Specimen name="Option sheet with a button of its own">
      <LogoDropdown />
    </Specimen>
    <Specimen name="Stepper">
      <Divisions />
    </Specimen>
    <Specimen name="Tick box">
      <Pick />
    </Specimen>
    <Specimen name="Ticked">
      <Checkbox checked />
    </Specimen>
    <Specimen name="Disabled, ticked">
      <Checkbox checked disabled />
    </Specimen>
    <Specimen name="Disabled, not ticked">
      <Checkbox disabled />
    </Specimen>
    <Specimen name="Radio buttons">
      <DraftFormat />
    </Specimen>
    <Specimen name="Radio buttons, disabled">
      <RadioButton checked disabled />
      <RadioButton disabled />
    </Specimen>
    <Specimen name="Radio buttons, in other colours">
      <RadioButton accessibilityLabel="Gold" checked style={GOLD} />
      <RadioButton accessibilityLabel="Not gold" style={GOLD} />
    </Specimen>
    <Specimen name="Range">
      <LeagueSize />
    </Specimen>
    <Specimen name="Range, disabled">
      <LeagueSize disabled />
    </Specimen>
    <Specimen name="Date">
      <KeeperDay />
    </Specimen>
    <Specimen name="Date, disabled">
      <KeeperDay enabled={false} />
    </Specimen>
    <Specimen name="Date, with an error">
      <KeeperDay errorText="Choose a day before the draft" />
    </Specimen>
  </Page>
)

/**
 * Labels on the scale are as wide as THUMB with centred text. With space-between, the centres of
 * the first and last label thus lie half of THUMB inside the edges of the row.
 */
const styles = StyleSheet.create({
  format: { alignItems: 'center', flexDirection: 'row', gap: 8, paddingVertical: 4 },
  note: { paddingHorizontal: 16, paddingTop: 16 },
  scale: { flexDirection: 'row', justifyContent: 'space-between' },
  size: { textAlign: 'center', width: THUMB },
})
