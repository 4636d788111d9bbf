export { SozialAbschluss as default } from '@/auth/sozial/SozialAbschluss'
