export { Mehr as default } from '@/shell/Mehr'
