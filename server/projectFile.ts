import path from 'node:path'

/** Absolute path of a file in the project, independent of the working directory. */
export const projectFile = (file: string) => path.join(__dirname, '..', file)
