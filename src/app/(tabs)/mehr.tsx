export { Mehr as default } from '@/shell/leiste/Mehr'
