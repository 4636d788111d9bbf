export { redirectSystemPath } from '@/shell/applinks'
