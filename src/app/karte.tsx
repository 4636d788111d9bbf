export { KartenSeite as default } from '@/map/freunde/KartenSeite'
