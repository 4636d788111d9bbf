export { Promoter as default } from '@/promoter/bereich/Promoter'
