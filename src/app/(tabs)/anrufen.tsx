export { AnrufenReiter as default } from '@/calls/liste/AnrufenReiter'
