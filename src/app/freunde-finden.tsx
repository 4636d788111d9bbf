export { FreundeFindenSchritt as default } from '@/friends/finden/FreundeFindenSchritt'
