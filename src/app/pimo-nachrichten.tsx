export { PimoNachrichten as default } from '@/pimo/faden/PimoNachrichten'
