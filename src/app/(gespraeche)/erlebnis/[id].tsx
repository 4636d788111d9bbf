export { Erlebnis as default } from '@/experiences/erlebnis/Erlebnis'
