export { Chats as default } from '@/chats/Chats'
