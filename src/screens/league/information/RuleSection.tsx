/*
 * Draws rules as list rows, with the title above the value. `RuleSection` adds a section header,
 * while `RuleRows` gives the bare rows to callers that bring their own heading, such as
 * `RuleGroups`.
 */
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'

/** One of a league's rules, as text. */
export interface Rule {
  /**
   * Also the React key of the row, so titles must differ within one list.
   */
  readonly title: string
  readonly value: string
  /** Shows `value` as it is, for names and dates. Default: "GAME time" shows as "Game Time". */
  readonly isVerbatim?: boolean
}

interface Props {
  readonly rules: readonly Rule[]
  readonly title: string
}

export const RuleSection = ({ rules, title }: Props) => (
  <>
    <SectionHeader>
      <SectionHeaderSubhead>{title}</SectionHeaderSubhead>
    </SectionHeader>
    <RuleRows rules={rules} />
  </>
)

/**
 * The first row gets `top` and the last gets `bottom`. A single rule gets both, and an empty list
 * renders nothing.
 */
export const RuleRows = ({ rules }: Pick<Props, 'rules'>) =>
  rules.map((rule, index) => (
    <ListItem bottom={index === rules.length - 1} divider key={rule.title} top={index === 0}>
      <ListItemLeft flex>
        <ListItemTitle>{rule.title}</ListItemTitle>
        <ListItemSubtitle capitalize={!rule.isVerbatim}>{rule.value}</ListItemSubtitle>
      </ListItemLeft>
    </ListItem>
  ))
