import { StyleSheet, View } from 'react-native'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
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

/** What the member's rooms would like to know by now, and rooms that may be something for them. */
export function NeueFragen({ neues, raeume, onFragen, onRaum, onPasst }: Props) {
  const { anzahl, raeume: mitFragen = {}, neue_raeume = [] } = neues
  if (!anzahl) return null
  const zeilen = [
    ...Object.entries(mitFragen).map(([raum, { fragen = [], tags = [], themen = [] }]) => ({
      raum,
      text: t('ba.neu_n', '{n} Neu', { n: fragen.length + tags.length + themen.length }),
      los:
        fragen.length > 0 && raeume[raum]
          ? { titel: t('ba.los', 'Jetzt ergänzen'), onPress: () => onFragen(raum) }
          : undefined,
    })),
    ...neue_raeume.map((raum) => ({
      raum,
      text: t('ba.neuer_raum', 'neuer Raum'),
      los: { titel: t('ui.raum_oeffnen', 'Raum öffnen'), onPress: () => onRaum(raum) },
    })),
  ]
  return (
    <View style={stil.rand}>
      <Faltkarte
        name="raumfragen"
        icon="sparkles-outline"
        titel={
          anzahl === 1
            ? t('ba.profil_titel_eine', 'Deine Räume — 1 neue Frage')
            : t('ba.profil_titel', 'Deine Räume — {n} neue Fragen', { n: anzahl })
        }
        stand={zeilen.map(({ raum }) => t(`raum.${raum}`, raum)).join(', ')}
      >
        <Schrift art="neben" farbe="nebel">
          {t('ba.profil_text', 'Ein paar Tipps genügen, dann finden dich dort die Passenden.')}
        </Schrift>
        {zeilen.map(({ raum, text, los }) => (
          <View key={raum} style={stil.zeile}>
            <Schrift staerke={600} style={stil.text}>{`${t(`raum.${raum}`, raum)} · ${text}`}</Schrift>
            {los && <Knopf klein leise {...los} />}
            <Knopf klein leise titel={t('ba.passt', 'Passt so')} onPress={() => onPasst(raum)} />
          </View>
        ))}
      </Faltkarte>
    </View>
  )
}

const stil = StyleSheet.create({
  rand: { paddingHorizontal: RAND, paddingTop: ABSTAND.l },
  zeile: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.s },
  text: { width: '100%' },
})
