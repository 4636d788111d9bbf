export { KontaktInfo as default } from '@/friends/kontakt/KontaktInfo'
