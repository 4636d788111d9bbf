export { Plus as default } from '@/shell/Plus'
