import type { PropsWithChildren } from 'react'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'

interface Props {
  readonly title: string
  /** Of the last row of a list that stands without a card. */
  readonly isLast?: boolean
}

/** A row with its switch at the end. */
export const SwitchRow = ({ children, isLast = false, title }: PropsWithChildren<Props>) => (
  <ListItem bottom={isLast} bottomRaised={isLast} divider={!isLast}>
    <ListItemLeft flex>
      <ListItemTitle>{title}</ListItemTitle>
    </ListItemLeft>
    <ListItemRight>{children}</ListItemRight>
  </ListItem>
)
