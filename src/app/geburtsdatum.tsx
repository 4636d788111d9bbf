export { Geburtsdatum as default } from '@/auth/geburtsdatum/Geburtsdatum'
