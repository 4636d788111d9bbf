export { Darstellung as default } from '@/chats/aussehen/Darstellung'
