export { Raeume as default } from '@/rooms/raeume/Raeume'
