export { Anruf as default } from '@/calls/anruf/Anruf'
