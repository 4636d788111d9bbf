export { redirectSystemPath } from '@/start/applinks'
