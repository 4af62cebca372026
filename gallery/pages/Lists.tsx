/*
 * Shows list rows in their main uses: rows that open something, rows with switches, rows with
 * values or a button, and a legend. Rows are told their place in a group through top, bottom and
 * divider, worked out from the index in Tools and written by hand elsewhere. Tools and Switches
 * keep the page's state; the other samples are static. The legend's Icon and Text are imported
 * under other names, which keeps its Text apart from the general one used here.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import {
  Icon as LegendIcon,
  LegendItem,
  Text as LegendText,
  Subtitle,
  Title,
} from '@/components/legend/Legend'
import { ListItem } from '@/components/list/ListItem'
import { ListItemIcon } from '@/components/list/ListItemIcon'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { Toggle } from '@/components/toggle/Toggle'
import { Page, Specimen } from '../Page'

/**
 * Each key is a row's title, its React key and the text reported after a press; the value is the
 * subtitle. Rows appear in the order written here.
 */
const TOOLS = {
  'League information': 'Name, logo and size',
  'Edit rosters': 'Move players for any team',
  'Scoring rules': 'Points for every play',
}

const WAIVERS = { choice: 'Season budget', rule: 'Waiver Type' }

/**
 * Keyed by the switch's value: SILVER while off, BUDDAH_GOLD while on.
 */
const BUDDAH_GOLD_TRACK = { false: COLORS.SILVER, true: COLORS.BUDDAH_GOLD }

const Tools = () => {
  // Starts as a word that completes the note under the rows: 'Nothing opened' at first, then 'Edit
  // rosters opened' after a press on that row.
  const [opened, setOpened] = useState('Nothing')
  // Kept as an array because the rows need its length. With three tools, index 0 gets top, index 2
  // gets bottom, and indexes 0 and 1 get a divider. A single tool would be top and bottom at once,
  // without a divider.
  const names = Object.entries(TOOLS)
  return (
    <>
      {names.map(([title, subtitle], index) => (
        <ListItem
          bottom={index === names.length - 1}
          bottomRaised
          divider={index < names.length - 1}
          key={title}
          onPress={() => setOpened(title)}
          top={index === 0}
        >
          <ListItemLeft flex>
            <ListItemTitle>{title}</ListItemTitle>
            <ListItemSubtitle>{subtitle}</ListItemSubtitle>
          </ListItemLeft>
          <ListItemRight>
            <ListItemIcon name={ICON_TYPES.CHEVRON_RIGHT} />
          </ListItemRight>
        </ListItem>
      ))}
      <Text detail style={styles.note}>
        {opened} opened
      </Text>
    </>
  )
}

/**
 * The first switch alone is live: its state sets both the toggle and the subtitle. The second is
 * held on by a bare value with no change handler, and the third is disabled. A row added at the
 * end must take over bottom, and the row before it needs a divider.
 */
const Switches = () => {
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <ListItem divider top>
        <ListItemLeft flex>
          <ListItemTitle>Divisions</ListItemTitle>
          <ListItemSubtitle capitalize>{isOn ? 'two divisions' : 'one table'}</ListItemSubtitle>
        </ListItemLeft>
        <ListItemRight>
          <Toggle accessibilityLabel="Divisions toggle" onValueChange={setIsOn} value={isOn} />
        </ListItemRight>
      </ListItem>
      <ListItem divider>
        <ListItemTitle>Auto-pick</ListItemTitle>
        <Toggle accessibilityLabel="Auto-pick toggle" trackColor={BUDDAH_GOLD_TRACK} value />
      </ListItem>
      <ListItem bottom>
        <ListItemTitle>Keepers, closed since the draft</ListItemTitle>
        <Toggle accessibilityLabel="Keepers toggle" disabled />
      </ListItem>
    </>
  )
}

export const Lists = () => (
  <Page>
    <Specimen name="Rows that open a screen">
      <View style={styles.ground}>
        <Tools />
      </View>
    </Specimen>
    <Specimen name="Switches">
      <View style={styles.ground}>
        <Switches />
      </View>
    </Specimen>
    <Specimen name="Values, a colour and more room">
      <View style={styles.ground}>
        <ListItem backgroundColor={COLORS.ICEBERG} paddingVertical={8} top>
          <ListItemLeft width="50%">
            <ListItemTitle>Waiver budget</ListItemTitle>
          </ListItemLeft>
          <ListItemRight horizontal>
            <Text>$100</Text>
          </ListItemRight>
        </ListItem>
        <ListItem bottom bottomRaised>
          <ListItemTitle>Trade deadline</ListItemTitle>
          <ListItemRight width={104}>
            <Button onPress={() => undefined} tertiary>
              Change
            </Button>
          </ListItemRight>
        </ListItem>
      </View>
    </Specimen>
    <Specimen name="Legend">
      <LegendItem>
        <LegendIcon name={ICON_TYPES.SETTINGS_FILL} />
        <LegendText>
          <Title>{WAIVERS.rule}</Title>
          <Subtitle>{WAIVERS.choice}</Subtitle>
        </LegendText>
      </LegendItem>
    </Specimen>
  </Page>
)

/**
 * In ground, the negative margin widens the background by 16 on each side, and the equal padding
 * moves the rows back in, so they keep their place while the colour reaches further out.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.WESTAR, margin: -16, padding: 16 },
  note: { paddingTop: 8 },
})
