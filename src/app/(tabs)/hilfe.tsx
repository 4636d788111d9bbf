export { HilfeReiter as default } from '@/pimo/support/HilfeReiter'
