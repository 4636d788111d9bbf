import type { Frage } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import type { Album, Albumfoto } from './typen'

type Fototat = 'ansehen' | 'raum' | 'zurueck' | 'loeschen' | 'nicht-zeigen' | 'melden' | 'entfernen'

/** What a tap on a photo of the album offers. */
export function fotoMenue(
  foto: Albumfoto,
  { kreis_moeglich, widerspruch_stunden: h, ich_gastgeber }: Album,
): Frage<Fototat | 'zu'> {
  const { von_mir, verborgen, status, aufdecken, unscharf, heikel, oeffentlich } = foto
  const knoepfe: Frage<Fototat | 'zu'>['knoepfe'] = []
  if (aufdecken || !(unscharf || heikel)) {
    knoepfe.push({ wahl: 'ansehen', titel: t('ewa.ansehen', 'Ansehen'), art: 'leise' })
  }
  if (von_mir) {
    if (kreis_moeglich && !heikel) {
      knoepfe.push(
        oeffentlich
          ? { wahl: 'zurueck', titel: t('ewa.nur_wir', 'Nur für die, die dabei waren'), art: 'leise' }
          : {
              wahl: 'raum',
              titel: t('ewa.auch_raum', 'Auch dem Raum zeigen (nach {h} h)', { h }),
              art: 'leise',
            },
      )
    }
    knoepfe.push({ wahl: 'loeschen', titel: t('ewa.loeschen', 'Löschen'), art: 'gefahr' })
  } else {
    knoepfe.push(
      {
        wahl: 'nicht-zeigen',
        titel: t('ewa.nicht_zeigen', 'Ich bin drauf — nicht zeigen'),
        art: 'leise',
      },
      { wahl: 'melden', titel: t('ent.melden', 'Melden'), art: 'leise' },
    )
    if (ich_gastgeber) {
      knoepfe.push({ wahl: 'entfernen', titel: t('ewa.entfernen', 'Aus dem Album entfernen'), art: 'gefahr' })
    }
  }
  knoepfe.push({ wahl: 'zu', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' })
  return {
    titel:
      von_mir && verborgen
        ? t('ewa.verborgen', 'Jemand auf dem Foto möchte es nicht zeigen — es ist für alle verborgen.')
        : t('cm.foto', 'Foto'),
    text:
      von_mir && status !== 'approved'
        ? t('ewa.in_pruefung', 'Wird noch geprüft — die anderen sehen es danach.')
        : undefined,
    knoepfe,
  }
}
