import { StyleSheet, View } from 'react-native'
import { teilen } from '@/platform/teilen/teilen'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Strichcode } from '@/shell/kit/bild/Strichcode'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import { useDank } from '../bereich/useDank'
import type { EinstiegStand } from '../typen'
import { EsPunkte } from './EsPunkte'

interface Props {
  st: EinstiegStand
  /** The one for which it was opened. */
  schritt: string
  onZu: () => void
  /** Gets the new state after a step was taken, and leads on. */
  onNeu: (neu: EinstiegStand) => unknown
  /** Gets it where the member stays. */
  onStand: (neu: EinstiegStand) => Promise<unknown>
}

/** What is left before a member can recommend the app, and then their code. */
export function PromoterBlatt({ st, schritt, onZu, onNeu, onStand }: Props) {
  const { tu, laeuft, fehler } = useTun()
  const { gedankt, danken } = useDank()
  const stand = st.promoter_blatt
  if (!stand) return null
  const { selfie, auszahlung, auszahlung_ziel, code, qr, link = '' } = stand

  const melden = (welcher: string, aktion: string) =>
    api<EinstiegStand>('/me/einstieg/schritt', 'POST', { schritt: welcher, aktion })
  const linkTeilen = () =>
    tu(async () => {
      const wie = await teilen(link)
      if (wie === 'gelassen') return
      if (wie === 'kopiert') danken()
      const neu = await melden('link', 'erledigt')
      // Where it was only copied, it has yet to be pasted somewhere.
      await (wie === 'kopiert' ? onStand(neu) : onNeu(neu))
    })
  const spaeter = () =>
    tu(async () => {
      await onStand(await melden(schritt, 'spaeter'))
      onZu()
    })

  return (
    <Blatt
      offen
      hoch
      titel={t('es.pb_titel', 'Du wirst Promoter')}
      unter={t('es.pb_unter', 'Jetzt noch zwei kurze Schritte.')}
      onClose={onZu}
      fuss={
        <View style={stil.fuss}>
          {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
          {code ? (
            <Knopf
              icon="share-social-outline"
              titel={gedankt ? t('pr.kopiert', 'Kopiert ✓') : t('es.link_teilen', 'Link teilen')}
              laedt={laeuft}
              onPress={linkTeilen}
            />
          ) : null}
          <Textknopf mittig titel={t('es.schritt_spaeter', 'Später')} onPress={spaeter} />
        </View>
      }
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        <EsPunkte st={st} />
        <Schritt
          zeichen="🤳"
          titel={t('es.selfie', 'Live-Selfie')}
          unter={t('es.selfie_u', 'Eine Minute — dann bist du verifiziert')}
          erledigt={selfie}
          onPress={() => portalOeffnen('/start')}
        />
        <Schritt
          zeichen="🏦"
          titel={t('es.iban', 'Adresse & IBAN')}
          unter={
            auszahlung_ziel
              ? t('es.iban_u', 'Für deine Abrechnung — zwei Häkchen')
              : t('es.iban_spaeter', 'Kommt nach der Freigabe deines Antrags')
          }
          erledigt={auszahlung}
          onPress={auszahlung_ziel ? () => portalOeffnen('/promoter#auszahlungsdaten') : undefined}
        />
        {code ? (
          <View style={[stil.code, { borderColor: F.linie }]}>
            <Schrift art="neben" farbe="nebel">
              {t('es.code', 'Dein Promoter-Code')}
            </Schrift>
            <Schrift selectable art="titel" style={stil.zeichen}>
              {code}
            </Schrift>
            {qr ? <Strichcode bild={qr} /> : null}
            <Schrift art="neben" style={stil.mitte}>
              {t('es.code_t', 'Teile deinen Link — wer darüber kommt, bleibt für immer bei dir.')}
            </Schrift>
          </View>
        ) : (
          <Schrift art="neben" farbe="nebel">
            {stand.stand === 'offen'
              ? t(
                  'es.antrag_offen',
                  'Dein Antrag ist eingereicht — dein Code kommt, sobald er angenommen ist.',
                )
              : t('es.antrag_selfie', 'Nach dem Selfie wird dein Antrag automatisch eingereicht.')}
          </Schrift>
        )}
        <Schrift art="klein" farbe="nebel" style={stil.mitte}>
          {t('es.alles_spaeter', 'Jeden Schritt kannst du auch später machen.')}
        </Schrift>
      </Blattrolle>
    </Blatt>
  )
}

interface SchrittProps {
  zeichen: string
  titel: string
  unter: string
  erledigt: boolean
  onPress?: () => void
}

function Schritt({ zeichen, titel, unter, erledigt, onPress }: SchrittProps) {
  const los = erledigt ? undefined : onPress
  const inhalt = (
    <>
      <Schrift aria-hidden groesse={24}>
        {zeichen}
      </Schrift>
      <View style={stil.worte}>
        <Schrift staerke={700}>{titel}</Schrift>
        <Schrift art="neben" farbe="nebel">
          {unter}
        </Schrift>
      </View>
      {erledigt ? (
        <Schrift staerke={800} farbe="minze" aria-label={t('es.fertig', 'Fertig')}>
          ✓
        </Schrift>
      ) : los ? (
        <Schrift aria-hidden groesse={22} farbe="nebel">
          ›
        </Schrift>
      ) : null}
    </>
  )
  const aussehen = [stil.schritt, { backgroundColor: F.pflaumeHell }]
  return los ? (
    <Tippflaeche role="button" onPress={los} style={aussehen}>
      {inhalt}
    </Tippflaeche>
  ) : (
    <View style={aussehen}>{inhalt}</View>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.xs },
  schritt: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    minHeight: TIPP + ABSTAND.l,
    paddingVertical: ABSTAND.s,
    paddingHorizontal: ABSTAND.l,
    borderRadius: R.mittel,
  },
  worte: { flex: 1 },
  code: { alignItems: 'center', gap: ABSTAND.s, padding: ABSTAND.l, borderWidth: 1, borderRadius: R.mittel },
  zeichen: { letterSpacing: 4 },
  mitte: { textAlign: 'center' },
  fuss: { gap: ABSTAND.xs },
})
