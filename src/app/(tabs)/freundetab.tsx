export { FreundeReiter as default } from '@/friends/liste/FreundeReiter'
