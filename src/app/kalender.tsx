export { Kalender as default } from '@/promoter/kalender/Kalender'
