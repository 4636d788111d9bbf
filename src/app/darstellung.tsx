export { Darstellung as default } from '@/chats/aussehen/darstellung/Darstellung'
