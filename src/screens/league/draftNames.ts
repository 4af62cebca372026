/** Names of draft formats, by the values in the league's settings. */
export const draftFormatDisplayNameEnum: Readonly<Record<string, string>> = {
  auction: 'Salary Cap',
  standard: 'Standard',
}
