export { Passwort as default } from '@/auth/passwort/Passwort'
