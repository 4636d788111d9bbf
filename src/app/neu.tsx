export { Neu as default } from '@/shell/leiste/Neu'
