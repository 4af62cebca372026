import { useEffect } from 'react'
import { holdPage } from '@/platform/system/unsavedWork'

/** Browsers ask before they reload or close a page with unsaved changes. */
export const useHeldPage = (hasChanges: boolean) => {
  useEffect(() => (hasChanges ? holdPage() : undefined), [hasChanges])
}
