export { Gruppenanruf as default } from '@/calls/gruppe/Gruppenanruf'
