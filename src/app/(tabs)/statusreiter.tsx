export { StatusReiter as default } from '@/stories/aktuelles/StatusReiter'
