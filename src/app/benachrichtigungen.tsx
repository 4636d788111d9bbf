export { Benachrichtigungen as default } from '@/mitteilungen/glocke/Benachrichtigungen'
