export { Freunde as default } from '@/friends/liste/Freunde'
