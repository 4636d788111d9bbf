import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'You chat with your friends for free. With the full VELUN profile you also meet new people who suit you — with rooms, events and PIMO.',
  kamera: 'Camera',
  freunde: 'Friends',
}
