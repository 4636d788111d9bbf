export { Einladung as default } from '@/rooms/einladen/Einladung'
