import type { Kundenraum } from '../typen'
import { raumtaten } from './raummenue'

const raum = (mit: Partial<Kundenraum>): Kundenraum => ({
  name: 'Jassrunde',
  art: 'privat',
  beschreibung: '',
  gastgeber: ['Lea'],
  mitglieder: 3,
  drin: true,
  leute: [],
  ...mit,
})

test.each([
  ['velo', undefined, 'verlassen'],
  ['k_1', undefined, 'melden'],
  ['k_1', { drin: false }, 'melden'],
  ['k_1', { rolle: 'mitglied' }, 'verlassen melden'],
  ['k_1', { rolle: 'cogastgeber' }, 'einladen verlassen melden'],
  ['k_1', { rolle: 'gastgeber' }, 'einladen kanal archivieren melden'],
  ['k_1', { rolle: 'gastgeber', archiviert: true }, 'melden'],
  ['k_1', { rolle: 'gastgeber', archiviert: true, verlassbar: true }, 'verlassen melden'],
  ['k_1', { rolle: 'gastgeber', freigabe: 'wartet' }, 'kanal archivieren melden'],
  ['k_1', { rolle: 'gastgeber', gruppe: true }, 'freunde_dazu archivieren verlassen melden'],
  ['k_1', { rolle: 'gastgeber', gruppe: true, archiviert: true }, 'verlassen melden'],
  ['k_1', { rolle: 'cogastgeber', gruppe: true }, 'freunde_dazu verlassen melden'],
  ['k_1', { rolle: 'mitglied', gruppe: true }, 'verlassen melden'],
] as const)('in %s with %j a member is offered %s', (id, mit, taten) => {
  expect(raumtaten(id, mit && raum(mit)).join(' ')).toBe(taten)
})
