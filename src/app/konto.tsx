export { Konto as default } from '@/profile/konto/Konto'
