export { Layout as default } from '@/start/Layout'
