export { StoryAnsicht as default } from '@/stories/ansicht/StoryAnsicht'
