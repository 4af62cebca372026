import type { PropsWithChildren } from 'react'
import { Button } from '@/components/button/Button'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'

interface Props {
  readonly title: string
  /** Whether the row is the first or the last of its card. */
  readonly top?: boolean
  readonly bottom?: boolean
  /** Gives the control half of the row. */
  readonly isHalf?: boolean
}

/** A row of the developer tools with its control at the end. */
export const ControlRow = ({
  bottom = false,
  children,
  isHalf = false,
  title,
  top = false,
}: PropsWithChildren<Props>) => (
  <ListItem bottom={bottom} divider={!bottom} top={top}>
    <ListItemLeft flex>
      <ListItemTitle>{title}</ListItemTitle>
    </ListItemLeft>
    <ListItemRight width={isHalf ? '50%' : undefined}>{children}</ListItemRight>
  </ListItem>
)

interface ActionProps extends Props {
  readonly accessibilityLabel: string
  readonly action: 'Reset' | 'Show'
  readonly onPress: () => void
}

export const ActionRow = ({ accessibilityLabel, action, onPress, ...row }: ActionProps) => (
  <ControlRow {...row}>
    <Button accessibilityLabel={accessibilityLabel} onPress={onPress} text>
      {action}
    </Button>
  </ControlRow>
)
