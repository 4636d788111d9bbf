export { Abzeichen as default } from '@/profile/abzeichen/Abzeichen'
