export { PartnerGewinnen as default } from '@/promoter/gewinnen/PartnerGewinnen'
