import path from 'node:path'
import type { SizeName } from '../e2e/support/browser'
import { newProfile, openApp } from '../e2e/support/browser'
import { openLeague } from '../e2e/support/league'

export const openGallery = () =>
  openLeague({ webRoot: path.resolve(process.env.GALLERY ?? 'dist/gallery') })

/** A page of the gallery, drawn to its end. */
export const openPage = async (origin: string, name: string, size: SizeName = 'phone') => {
  const profile = await newProfile(size)
  const { page, complaints } = await openApp(profile, origin, `/${name}`)
  await page.getByTestId('galleryPage').last().waitFor()
  await page.waitForTimeout(500)
  return { page, complaints, close: () => profile.close() }
}
