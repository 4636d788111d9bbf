export { Teilen as default } from '@/chats/teilen/Teilen'
