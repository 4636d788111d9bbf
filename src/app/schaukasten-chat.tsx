export { SchaukastenChat as default } from '@/media/SchaukastenChat'
