export { Gespraech as default } from '@/pimo/gespraech/Gespraech'
