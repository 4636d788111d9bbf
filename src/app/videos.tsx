export { Videos as default } from '@/discover/videos/Videos'
