const LIMIT = 100

/** The last things that a service was told, for services that send nothing anywhere. */
export const recentNotes = <Note>() => {
  const notes: Note[] = []
  return {
    add(note: Note) {
      notes.push(note)
      if (notes.length > LIMIT) notes.shift()
    },
    all: (): readonly Note[] => [...notes],
  }
}
