export { Start as default } from '@/start/Start'
