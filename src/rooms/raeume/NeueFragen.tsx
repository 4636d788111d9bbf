import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { BioAktuell, Themenraum } from '../typen'

interface Props {
  neues: BioAktuell
  raeume: Record<string, Themenraum>
  onFragen: (raum: string) => void
  onRaum: (raum: string) => void
  onPasst: (raum: string) => void
}

/** What the member's rooms would like to know by now, and rooms that may be something for them: one, until asked for all. */
export function NeueFragen({ neues, raeume, onFragen, onRaum, onPasst }: Props) {
  const [alle, setAlle] = useState(false)
  if (!neues.anzahl) return null
  const zeilen = [
    ...Object.entries(neues.raeume).map(([raum, { fragen, tags, themen }]) => ({
      raum,
      text: `${fragen.length + tags.length + themen.length} ${t('ba.neu', 'Neu')}`,
      los:
        fragen.length > 0 && raeume[raum]
          ? { titel: t('ba.los', 'Jetzt ergänzen'), onPress: () => onFragen(raum) }
          : undefined,
    })),
    ...neues.neue_raeume.map((raum) => ({
      raum,
      text: t('ba.neuer_raum', 'neuer Raum'),
      los: { titel: t('ui.raum_oeffnen', 'Raum öffnen'), onPress: () => onRaum(raum) },
    })),
  ]
  const weitere = alle ? 0 : zeilen.length - 1
  return (
    <View style={stil.rand}>
      <Karte
        icon="sparkles-outline"
        titel={t('ba.profil_titel', 'Deine Räume — {n} neue Fragen', { n: neues.anzahl })}
      >
        <Schrift art="neben" farbe="nebel">
          {t('ba.profil_text', 'Ein paar Tipps genügen, dann finden dich dort die Passenden.')}
        </Schrift>
        {zeilen.slice(0, zeilen.length - weitere).map(({ raum, text, los }) => (
          <View key={raum} style={stil.zeile}>
            <Schrift staerke={600} style={stil.text}>{`${t(`raum.${raum}`, raum)} · ${text}`}</Schrift>
            {los && <Knopf klein leise {...los} />}
            <Knopf klein leise titel={t('ba.passt', 'Passt so')} onPress={() => onPasst(raum)} />
          </View>
        ))}
        {weitere > 0 && (
          <Textknopf
            titel={t('ba.weitere', 'Weitere Räume: {n}', { n: weitere })}
            onPress={() => setAlle(true)}
          />
        )}
      </Karte>
    </View>
  )
}

const stil = StyleSheet.create({
  rand: { paddingHorizontal: RAND, paddingTop: ABSTAND.l },
  zeile: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.s },
  text: { width: '100%' },
})
