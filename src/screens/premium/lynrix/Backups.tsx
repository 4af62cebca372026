/*
 * Shows the section with the backup players below its header. While `backupIds` is undefined,
 * `Absent` stands in for the list and shows the state of the load. An empty array means that the
 * load succeeded but found nobody, and adds a text that says so.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import type { useLoad } from '@/loading/useLoad'
import { BackupList } from './BackupList'

/**
 * `BackupList` needs an actual order, so its `backupIds` is replaced by one that may be missing.
 * The other props are passed on unchanged.
 */
interface Props extends Omit<ComponentProps<typeof BackupList>, 'backupIds'> {
  /** `undefined` until they have loaded. */
  readonly backupIds: readonly string[] | undefined
  /**
   * Only read while `backupIds` is missing. Backups that are already there stay visible during a
   * reload, or after one that failed.
   */
  readonly loading: ReturnType<typeof useLoad>
}

/** The players who replace an inactive starter, in this order. */
export const Backups = ({ backupIds, loading, ...list }: Props) => (
  <View style={styles.block}>
    <SectionHeader paddingHorizontal={16}>
      <SectionHeaderTitle>
        {i18nService.t('velora.lynrixSettings.backups').toUpperCase()}
      </SectionHeaderTitle>
    </SectionHeader>
    {backupIds ? <BackupList {...list} backupIds={backupIds} /> : <Absent {...loading} />}
    {backupIds?.length === 0 ? (
      <Text style={styles.nobody}>{i18nService.t('velora.lynrixSettings.noBackups')}</Text>
    ) : null}
  </View>
)

/**
 * A failed load offers another try. In any other state the footer is rendered, and is told to show
 * loading only while a request is running.
 */
const Absent = ({ reload, status }: Props['loading']) =>
  status === 'failed' ? (
    <LoadFailure onPress={reload} text={i18nService.t('velora.notLoaded.backups')} />
  ) : (
    <LoadingFooter loading={status === 'loading'} />
  )

const styles = StyleSheet.create({
  block: { backgroundColor: COLORS.ALABASTER },
  nobody: { ...LETTERING.text, color: COLORS.SCORPION, padding: 16, paddingTop: 0 },
})
