export { Planen as default } from '@/pimo/planen/Planen'
