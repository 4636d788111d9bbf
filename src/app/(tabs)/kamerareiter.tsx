export { KameraReiter as default } from '@/shell/leiste/KameraReiter'
