import { buildSync } from 'esbuild'
import { projectFile } from '../projectFile'
import { remember } from '../season/collections'

/** Script for a page, from a file in TypeScript and all that it imports. Built once. */
export const buildScript = remember((file: string) => {
  const { outputFiles } = buildSync({
    bundle: true,
    entryPoints: [projectFile(file)],
    format: 'iife',
    logLevel: 'silent',
    minify: true,
    // As in the app's build for browsers.
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'],
    tsconfig: projectFile('tsconfig.json'),
    write: false,
  })
  return outputFiles[0]?.text ?? ''
})

/**
 * The script of a page with forms, for its head. It comes with the page and before the forms, so it
 * can't be late or get lost: then the browser would send a form itself, and leave the page.
 */
export const writeScript = (file: string) => `<script>${buildScript(file)}</script>`
