export { Chat as default } from '@/chats/Chat'
