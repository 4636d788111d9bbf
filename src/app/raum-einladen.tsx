export { RaumEinladen as default } from '@/rooms/einladen/RaumEinladen'
