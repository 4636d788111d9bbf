export { CheckinSeite as default } from '@/partner/checkin/Checkin'
