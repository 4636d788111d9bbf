import type { Abschrift } from '../../../src/media/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { STIMMEN } from '../../saat/stimmen'
import type { GespeichertesMedium } from './typen'

/** Stands in for speech recognition: it knows what the demo members have said, and understands nobody else. */
export const abschriftVon = ({ dateien }: GespeichertesMedium): Abschrift | undefined =>
  eintrag(STIMMEN, dateien.ganz)?.abschrift
