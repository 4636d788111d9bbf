export { Chat as default } from '@/chats/direkt/Chat'
