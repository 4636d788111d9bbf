export { Chats as default } from '@/chats/posteingang/Chats'
