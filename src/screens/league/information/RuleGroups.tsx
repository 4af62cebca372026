import { View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { RuleRows } from './RuleSection'
import type { RuleGroup } from './scoringGroups'

/** Rules in groups with a title, such as "Passing". */
export const RuleGroups = ({ groups }: { readonly groups: readonly RuleGroup[] }) =>
  groups.map(({ rules, title }) => (
    <View key={title}>
      <SectionHeader paddingHorizontal={16}>
        <SectionHeaderSubhead uppercase={false}>{title}</SectionHeaderSubhead>
      </SectionHeader>
      <RuleRows rules={rules} />
    </View>
  ))
