export { VerknuepfteGeraete as default } from '@/profile/konto/geraete/VerknuepfteGeraete'
