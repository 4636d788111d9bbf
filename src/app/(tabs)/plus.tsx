export { Plus as default } from '@/shell/leiste/Plus'
