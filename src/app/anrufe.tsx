export { Anrufe as default } from '@/calls/liste/Anrufe'
