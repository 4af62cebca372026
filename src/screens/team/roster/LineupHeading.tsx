import { memo } from 'react'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'

interface Props {
  readonly dark?: boolean | undefined
  readonly title: string
}

/** The title of the starters, bench or reserve. Memoised, so that new points don't redraw it. */
export const LineupHeading = memo(({ dark, title }: Props) => (
  <SectionHeader>
    <SectionHeaderSubhead dark={dark}>{title}</SectionHeaderSubhead>
  </SectionHeader>
))
