export { Partner as default } from '@/discover/wuensche/Partner'
