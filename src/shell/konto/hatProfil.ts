import type { Me } from '../typen'

/** Whether others could come across this member, who else only chats or recommends the app. */
export const hatProfil = (konto?: Readonly<Pick<Me, 'nur_chat' | 'nur_promoter'>> | null): boolean =>
  !konto?.nur_chat && !konto?.nur_promoter
