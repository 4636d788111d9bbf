export { Chats as default } from '@/posteingang/Chats'
