export { Buchungen as default } from '@/partner/buchungen/Buchungen'
