import type { Me } from '@/shell/typen'

/** Whether others could come across this member: without a profile a video stays with its author. */
export const hatProfil = (me: Me | null | undefined): boolean => !me?.nur_chat && !me?.nur_promoter
