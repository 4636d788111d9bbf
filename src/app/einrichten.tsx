export { Einrichten as default } from '@/pimo/einrichtung/Einrichten'
