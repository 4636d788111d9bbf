export { Entdecken as default } from '@/discover/entdecken/Entdecken'
