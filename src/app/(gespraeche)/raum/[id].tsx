export { Raum as default } from '@/rooms/raum/Raum'
