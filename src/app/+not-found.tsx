export { NichtGefunden as default } from '@/shell/NichtGefunden'
