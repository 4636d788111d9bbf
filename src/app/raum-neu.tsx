export { RaumNeu as default } from '@/rooms/neu/RaumNeu'
