export { PromoterReiter as default } from '@/promoter/bereich/PromoterReiter'
