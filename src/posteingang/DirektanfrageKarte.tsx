import { Pressable, StyleSheet, View } from 'react-native'
import { ablehnen, annehmen, blockieren, melden, nachFrageAblehnen } from '@/chats/anfrageTaten'
import { raumMitSchloss } from '@/chats/zeile/herkunft'
import type { Direktanfrage } from '@/chats/zeile/typen'
import { useEinfach } from '@/shell/einfach/einfach'
import { Rund } from '@/shell/kit/bild/Rund'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

interface Props {
  anfrage: Direktanfrage
  laeuft: boolean
  onOeffnen: () => void
  onTun: (tat: () => Promise<string | undefined>) => void
}

/** Somebody would like to write to the member. */
export function DirektanfrageKarte({ anfrage, laeuft, onOeffnen, onTun }: Props) {
  const { name, user_id, foto, kontakt, text, hinweis, neu } = anfrage
  const einfach = useEinfach()
  const knopf = {
    klein: !einfach,
    disabled: laeuft,
    style: stil.knopf,
  }
  return (
    <View style={[stil.karte, { backgroundColor: F.pflaume, borderColor: neu ? F.korall : F.linie }]}>
      {/* Behind the rest, which has buttons of its own. */}
      <Pressable
        role="button"
        aria-label={anfrageText(anfrage)}
        onPress={onOeffnen}
        style={StyleSheet.absoluteFill}
      />
      <View style={stil.worte}>
        <View style={stil.kopf}>
          <Rund name={name} uid={user_id} foto={foto} groesse={46} />
          <View style={stil.wer}>
            <Schrift aria-hidden staerke={700}>
              {anfrageText(anfrage)}
            </Schrift>
            {kontakt ? (
              <Schrift art="klein" farbe="nebel">
                {bekanntheit(anfrage)}
              </Schrift>
            ) : null}
          </View>
        </View>
        {text ? (
          <View style={[stil.zitat, { borderLeftColor: F.linie }]}>
            {/* All of a long one stands in the chat that the card opens. */}
            <Schrift art="neben" numberOfLines={2}>
              {text}
            </Schrift>
          </View>
        ) : null}
        {hinweis ? (
          <Hinweis
            art="warn"
            text={t(
              'pe.vorsicht',
              'Vorsicht: Diese Nachricht enthält Muster, die bei Betrug häufig sind. Schick nie Geld.',
            )}
          />
        ) : null}
        {kontakt ? (
          <Schrift art="klein" farbe="nebel">
            {t('na.nur_name', 'Bis du annimmst, seht ihr voneinander nur Name und Bild.')}
          </Schrift>
        ) : null}
      </View>
      <View style={stil.knoepfe}>
        <Knopf
          {...knopf}
          titel={kontakt ? t('na.annehmen', 'Annehmen · zu Kontakten') : t('pe.annehmen', 'Annehmen')}
          onPress={() => onTun(() => annehmen(anfrage))}
        />
        <Knopf
          {...knopf}
          leise
          titel={kontakt ? t('na.ignorieren', 'Ignorieren') : t('pe.ablehnen', 'Ablehnen')}
          onPress={() => onTun(() => (einfach ? nachFrageAblehnen : ablehnen)(anfrage))}
        />
      </View>
      {kontakt ? (
        <View style={stil.nebenbei}>
          <Nebenbei
            titel={t('ent.blockieren', 'Blockieren')}
            disabled={laeuft}
            onPress={() => onTun(() => blockieren(anfrage))}
          />
          <Nebenbei
            titel={t('ent.melden', 'Melden')}
            disabled={laeuft}
            onPress={() => onTun(() => melden(anfrage))}
          />
        </View>
      ) : null}
    </View>
  )
}

/** For the rare case: it must not look like an answer. */
const Nebenbei = ({ titel, ...druck }: { titel: string; disabled: boolean; onPress: () => void }) => (
  <Tippflaeche role="button" {...druck} style={stil.leise}>
    <Schrift art="neben" farbe="nebel">
      {titel}
    </Schrift>
  </Tippflaeche>
)

export function anfrageText({ name, kontakt, herkunft }: Direktanfrage): string {
  return kontakt
    ? t('na.anfrage_text', '{name} möchte dir schreiben', { name })
    : t('pe.anfrage_text', '{name} aus {raum} möchte dir schreiben', { name, raum: raumMitSchloss(herkunft) })
}

function bekanntheit({ gemeinsame: n = 0 }: Direktanfrage): string {
  const fremd = `👤 ${t('na.nicht_kontakt', 'Nicht in deinen Kontakten')}`
  if (!n) return fremd
  const gemeinsam =
    n === 1
      ? t('na.gemeinsam_1', '1 gemeinsamer Kontakt')
      : t('na.gemeinsam_n', '{n} gemeinsame Kontakte', { n })
  return `${fremd} · ${gemeinsam}`
}

const stil = StyleSheet.create({
  karte: { gap: ABSTAND.m, padding: ABSTAND.m, borderRadius: 18, borderWidth: 1 },
  worte: { gap: ABSTAND.s, pointerEvents: 'none' },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  wer: { flex: 1 },
  zitat: { paddingLeft: ABSTAND.s, borderLeftWidth: 3 },
  // They share the width, so that the rows end alike.
  knopf: { flexGrow: 1 },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s, maxWidth: 420 },
  nebenbei: {
    flexDirection: 'row',
    gap: ABSTAND.xl,
    marginVertical: -ABSTAND.s,
    paddingHorizontal: ABSTAND.xs,
  },
  leise: { justifyContent: 'center', minHeight: TIPP },
})
