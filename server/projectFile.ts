import path from 'node:path'

/** A file by its place in the project, from wherever the server was started. */
export const projectFile = (file: string) => path.join(__dirname, '..', file)
