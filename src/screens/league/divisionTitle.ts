/** "Division 1: North", or without the name where it says no more. */
export const divisionTitle = (divisionId: string, name: string | null | undefined) => {
  const title = `Division ${divisionId}`
  return name && name.toLowerCase() !== title.toLowerCase() ? `${title}: ${name}` : title
}
