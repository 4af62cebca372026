/*
 * Lays out a setting with its texts on top and its control beside or below them. `FieldTexts` and
 * `fieldStyles` are exported so that a control that wraps the texts itself can still look like the
 * other fields.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'

export interface FieldProps {
  readonly subtitle?: string | undefined
  readonly title: string
}

interface Props extends FieldProps {
  /** A small control beside the title. `children` are below the title. */
  readonly end?: ReactNode
}

/**
 * An empty subtitle is treated like a missing one and takes up no line.
 */
export const FieldTexts = ({ subtitle, title }: FieldProps) => (
  <>
    <ListItemTitle>{title}</ListItemTitle>
    {subtitle ? <ListItemSubtitle>{subtitle}</ListItemSubtitle> : null}
  </>
)

/** A setting: its title and its control. */
export const Field = ({ children, end, subtitle, title }: PropsWithChildren<Props>) => (
  <View style={fieldStyles.field}>
    <View style={fieldStyles.head}>
      <View style={fieldStyles.texts}>
        <FieldTexts subtitle={subtitle} title={title} />
      </View>
      {end}
    </View>
    {children}
  </View>
)

/**
 * `texts` takes the free width and so pushes `end` to the right edge. The side padding is on
 * `head` alone, so controls passed as `children` set their own.
 */
export const fieldStyles = StyleSheet.create({
  field: { gap: 4, paddingVertical: 8 },
  head: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 16,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  texts: { flex: 1 },
})
