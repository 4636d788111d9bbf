export { Register as default } from '@/auth/beitritt/Register'
