export { Neu as default } from '@/shell/Neu'
