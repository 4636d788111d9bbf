export { StoryNeu as default } from '@/stories/neu/StoryNeu'
