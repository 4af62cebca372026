import { memo } from 'react'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'

interface Props {
  readonly dark?: boolean | undefined
  readonly title: string
}

/** Stands over the starters, the bench or the reserve, and stays as it is while they score. */
export const LineupHeading = memo(({ dark, title }: Props) => (
  <SectionHeader>
    <SectionHeaderSubhead dark={dark}>{title}</SectionHeaderSubhead>
  </SectionHeader>
))
