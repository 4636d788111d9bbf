export { Konto as default } from '@/profile/Konto'
