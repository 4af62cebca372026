// Names of draft types and formats, by the values in the league's settings.

export const draftTypeDisplayNameEnum: Readonly<Record<string, string>> = {
  live: 'Live Online',
  auto: 'Autopick',
  offline: 'Offline',
}

export const draftFormatDisplayNameEnum: Readonly<Record<string, string>> = {
  auction: 'Salary Cap',
  standard: 'Standard',
}
