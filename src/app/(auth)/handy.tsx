export { Handy as default } from '@/auth/Handy'
