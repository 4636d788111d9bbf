export { NichtGefunden as default } from '@/start/NichtGefunden'
