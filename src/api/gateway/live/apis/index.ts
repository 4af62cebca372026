export * from './LiveApi'
export * from './QORChannelApi'
