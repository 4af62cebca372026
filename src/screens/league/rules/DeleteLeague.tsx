/*
 * Shows the section for deleting a league, with a confirmation before anything is sent. The button
 * opens a dialog, and only its Delete choice calls removeLeague, which connect binds to the
 * store's dispatch. The button stays disabled while that call runs.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { showDialog } from '@/platform/views/dialog'
import { removeLeague } from './ruleChanges'

interface Props {
  readonly leagueId: string
  readonly removeLeague: (leagueId: string) => Promise<boolean>
}

/**
 * removeLeague is read from props because the bare name is the imported action, and calling that
 * would bypass dispatch.
 */
export const BaseDeleteLeague = ({ leagueId, ...props }: Props) => {
  const [isDeleting, setDeleting] = useState(false)
  const onDeleteLeagueConfirm = async () => {
    setDeleting(true)
    // The boolean result isn't used here: the button is enabled again after a refusal as well as
    // after a success.
    await props.removeLeague(leagueId)
    setDeleting(false)
  }
  // Returns without waiting for an answer. The screen's test presses Delete by its position as the
  // second button, so the order of the buttons matters there.
  const onDeleteLeague = () =>
    showDialog({
      title: 'Warning',
      message: 'Do you really want to delete your league and all of its content?',
      buttons: [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Delete', style: 'destructive', onPress: onDeleteLeagueConfirm },
      ],
    })
  return (
    <View style={styles.section}>
      <SectionHeader>
        <SectionHeaderSubhead uppercase={false}>Delete League</SectionHeaderSubhead>
      </SectionHeader>
      <Text style={styles.text}>
        Permanently deletes teams, rosters, standings and statistics within it. Can only delete
        before the league has drafted.
      </Text>
      <Button
        accessibilityLabel="Delete League"
        disabled={isDeleting}
        onPress={onDeleteLeague}
        tertiary
      >
        DELETE LEAGUE
      </Button>
    </View>
  )
}

export const DeleteLeague = connect(null, { removeLeague })(BaseDeleteLeague)

const styles = StyleSheet.create({
  section: { gap: 16, paddingBottom: 24 },
  text: LETTERING.text,
})
