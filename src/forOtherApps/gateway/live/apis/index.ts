export * from '@/api/gateway/live/apis/LiveApi'
export * from './QORChannelApi'
