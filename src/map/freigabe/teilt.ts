import type { Freigabemodus } from '@/texts/kennungen/freigabe'

/** Whether somebody sees the member: a ghost shows as little as who is off. */
export const teilt = ({ modus }: { modus: Freigabemodus }): boolean => modus === 'alle' || modus === 'auswahl'
