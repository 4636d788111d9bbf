import { type Ganz, mitLeerem } from '@/shell/daten/mitLeerem'
import type { Auflage, Story } from './typen'

/** A story as it plays: what the back end has left out of it is empty. */
export type GanzeStory = Ganz<Story, { overlay: Auflage }>

export const ganz = (story: Story): GanzeStory => mitLeerem(story, { overlay: {} })
