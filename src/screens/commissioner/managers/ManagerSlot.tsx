import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { useSubmission } from '@/loading/useSubmission'
import { showDialog } from '@/platform/views/dialog'
import { isolateName } from '@/util/isolateName'
import { Section } from '../fields/Section'

export const MANAGER_TYPES = ['manager', 'comanager'] as const
export type ManagerType = (typeof MANAGER_TYPES)[number]

const WORDS = {
  manager: {
    role: 'Manager',
    taken:
      'Removing a manager does not remove the team. Make sure to invite a new manager to take over.',
    free: 'This team does not currently have an manager. Send an invite to fill your league.',
  },
  comanager: {
    role: 'Co-Manager',
    taken:
      'You can remove a co-manager at any time. Removing a co-manager does not affect the team manager.',
    free: 'You can invite a co-manager to this team. Co-Managers help share the responsibility of managing a team.',
  },
} as const

const INVITED =
  'An invitation has been sent. If you invite somebody else too, the first to join gets the spot.'

const confirm = (name: string, remove: () => void) =>
  showDialog({
    title: 'Are you sure you want to remove this manager?',
    // The name shows which of the team's two managers is meant.
    message: `This will permanently remove ${isolateName(name)} from this team.`,
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Submit', onPress: remove },
    ],
  })

interface Props {
  /** Why the place can't change; missing if it can. */
  readonly barred: string | undefined
  /** Missing if the team has no such manager. */
  readonly holderName: string | undefined
  /** Email address of the person who has been invited to this place. */
  readonly invited: string | undefined
  readonly managerType: ManagerType
  readonly onInvite: () => void
  /** Resolves when the removal has failed, or the league has been loaded again. */
  readonly onRemove: () => Promise<unknown>
}

/** A team's manager or co-manager, with a button to remove or to invite them. */
export const ManagerSlot = (props: Props) => {
  const { barred, holderName, invited, managerType, onInvite, onRemove } = props
  const { free, role, taken } = WORDS[managerType]
  const removal = useSubmission(onRemove)
  const isTaken = holderName !== undefined
  const label = `${isTaken ? 'Remove' : 'Invite'} ${role}`
  const note = isTaken ? taken : invited ? INVITED : free
  // The button stands out if the team has no manager, and nobody has been invited yet.
  const isUrgent = managerType === 'manager' && !isTaken && !invited && !barred
  return (
    <Section title={`Team ${role}`}>
      <View style={styles.slot}>
        <Text style={styles.note}>{barred ?? note}</Text>
        {isTaken || invited ? (
          <View>
            <ListItemTitle>{`${isTaken ? 'Current' : 'Invited'} ${role}`}</ListItemTitle>
            <ListItemSubtitle>{holderName ?? invited}</ListItemSubtitle>
          </View>
        ) : null}
        <Button
          accessibilityLabel={`${label} button`}
          disabled={barred !== undefined || removal.isPending}
          onPress={isTaken ? () => confirm(holderName, removal.submit) : onInvite}
          {...(isUrgent ? { convert: true } : { text: true })}
        >
          {label}
        </Button>
      </View>
    </Section>
  )
}

const styles = StyleSheet.create({
  slot: { gap: 16, paddingBottom: 8, paddingHorizontal: 16 },
  note: { ...LETTERING.text, color: COLORS.SCORPION },
})
