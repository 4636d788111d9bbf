export { Gespraeche as default } from '@/posteingang/Gespraeche'
