export { NochNicht as default } from '@/shell/NochNicht'
