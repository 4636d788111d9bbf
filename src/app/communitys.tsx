export { Communitys as default } from '@/rooms/communitys/Communitys'
