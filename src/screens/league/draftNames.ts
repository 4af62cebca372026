// What kinds of draft are called, by the settings' values.

export const draftTypeDisplayNameEnum: Readonly<Record<string, string>> = {
  live: 'Live Online',
  auto: 'Autopick',
  offline: 'Offline',
}

export const draftFormatDisplayNameEnum: Readonly<Record<string, string>> = {
  auction: 'Salary Cap',
  standard: 'Standard',
}
