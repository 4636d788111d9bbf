export { TabsLayout as default } from '@/shell/leiste/TabsLayout'
