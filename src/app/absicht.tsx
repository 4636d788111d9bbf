export { Absicht as default } from '@/rooms/absicht/Absicht'
