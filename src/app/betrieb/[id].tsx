export { Betrieb as default } from '@/partner/betrieb/Betrieb'
