import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'

interface Props {
  readonly children: string
  /** Adds side padding, for cards whose rows reach the edges. */
  readonly indented?: boolean
}

export const SectionTitle = ({ children, indented }: Props) => (
  <SectionHeader paddingHorizontal={indented ? 16 : 0}>
    <SectionHeaderTitle uppercase={false}>{children}</SectionHeaderTitle>
  </SectionHeader>
)
