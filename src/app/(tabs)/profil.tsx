export { Profil as default } from '@/profile/profil/Profil'
