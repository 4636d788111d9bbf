export { Support as default } from '@/pimo/support/Support'
