export { Handy as default } from '@/auth/handy/Handy'
