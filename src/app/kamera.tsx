export { Kamera as default } from '@/stories/kamera/Kamera'
