export { PasswortAendern as default } from '@/auth/passwort/Passwort'
