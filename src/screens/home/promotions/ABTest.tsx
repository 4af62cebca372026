import { type ReactNode, useMemo } from 'react'
import { ABTestService } from '@/config/abtests/ABTestService'
import type { Experience } from '@/config/abtests/abTestTargets'

type Variant = (experience: Experience) => ReactNode

interface Props {
  readonly target: string
  readonly A: Variant
  readonly B: Variant
}

/** Draws the user's variant. Users who aren't in the test see variant A. */
export const ABTest = ({ A, B, target }: Props) => {
  const experience = useMemo(() => ABTestService.shared.getExperience(target), [target])
  if (!experience.id || experience.id === 'A') return A(experience)
  return experience.id === 'B' ? B(experience) : null
}
