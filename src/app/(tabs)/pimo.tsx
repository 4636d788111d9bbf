export { Pimo as default } from '@/pimo/reiter/Pimo'
