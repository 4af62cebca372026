/** "Division 1: North", or just "Division 1" if the name is missing or says the same. */
export const divisionTitle = (divisionId: string, name: string | null | undefined) => {
  const title = `Division ${divisionId}`
  return name && name.toLowerCase() !== title.toLowerCase() ? `${title}: ${name}` : title
}
