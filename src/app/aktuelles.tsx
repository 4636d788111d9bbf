export { Aktuelles as default } from '@/stories/aktuelles/Aktuelles'
