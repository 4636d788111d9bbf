export { Beitraege as default } from '@/stories/beitraege/Beitraege'
