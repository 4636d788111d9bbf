export { KameraReiter as default } from '@/shell/KameraReiter'
