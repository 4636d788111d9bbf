import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { inhaltVon } from '../inhalt/inhalte'
import type { Nachricht } from '../typen'
import type { Verteilt, Weiterleitungsziele } from './typen'
import { useVersand } from './useVersand'
import { useWeitergabe } from './useWeitergabe'
import { Versandbericht } from './Versandbericht'
import { ZielListe } from './ZielListe'
import { MAX_ZIELE } from './zielSchluessel'

interface Props {
  /** In the order of the talk; at least one. */
  nachrichten: readonly Nachricht[]
  onZu: () => void
}

/** After a full success the member reads so, and is back in the chat. */
const ZU_MS = 1200

/** Passes messages on to other chats. */
export function WeiterleitenBlatt({ nachrichten, onZu }: Props) {
  const [erste] = nachrichten
  const satz = useDaten<Weiterleitungsziele>(pfad`/me/weiterleiten/ziele?nachricht=${erste?.id ?? ''}`)
  const ziele = satz.daten?.ziele ?? []
  const max = satz.daten?.max || MAX_ZIELE
  const { wahl, umschalten, senden, laeuft, meldung } = useVersand(ziele, max)
  const [rest, setRest] = useState<number>()
  const [fertig, setFertig] = useState(false)
  const weitergeben = useWeitergabe()

  useEffect(() => {
    if (!fertig) return
    const uhr = setTimeout(onZu, ZU_MS)
    return () => clearTimeout(uhr)
  }, [fertig, onZu])

  async function weiterleiten() {
    const alle = await senden(
      async (an) => {
        const verteilt: Verteilt[] = []
        for (const { id } of nachrichten) {
          const eines = await weitergeben(id, an)
          if (eines.rest_stunde !== undefined) setRest(eines.rest_stunde)
          verteilt.push(eines)
        }
        return verteilt
      },
      (n) => t('gc.weiter_ok', 'Weitergeleitet an {n}.', { n }),
    )
    setFertig(alle !== undefined)
  }

  const noch = rest ?? satz.daten?.rest_stunde
  return (
    <Blatt
      offen
      hoch
      titel={t('gc.weiterleiten', 'Weiterleiten')}
      onClose={onZu}
      fuss={
        <View style={stil.fuss}>
          <Schrift staerke={700}>
            {wahl.length}/{max}
          </Schrift>
          <Knopf
            icon="send"
            titel={t('gc.weiter_senden', 'Senden')}
            disabled={!wahl.length || fertig}
            laedt={laeuft}
            onPress={weiterleiten}
          />
        </View>
      }
    >
      <View style={stil.inhalt}>
        <Schrift art="neben" farbe="nebel" numberOfLines={2}>
          {zusammengefasst(nachrichten)}
        </Schrift>
        <ZielListe
          ziele={ziele}
          wahl={wahl}
          max={max}
          onUmschalten={umschalten}
          leer={satz.daten !== undefined && !ziele.length}
        />
        {noch !== undefined && noch < max ? (
          <Schrift art="neben" farbe="nebel">
            {t('gc.weiter_rest', 'Diese Stunde gehen noch {n} Weiterleitungen.', { n: noch })}
          </Schrift>
        ) : null}
        {satz.fehler ? <Hinweis art="fehler" text={satz.fehler} /> : null}
        <Versandbericht {...meldung} />
      </View>
    </Blatt>
  )
}

function zusammengefasst(nachrichten: readonly Nachricht[]): string {
  const [erste] = nachrichten
  if (!erste || nachrichten.length > 1) return t('gc.weiter_n', '{n} Nachrichten', { n: nachrichten.length })
  const worte = erste.text && `«${erste.text}»`
  return [inhaltVon(erste)?.worte(erste), worte].filter(Boolean).join(' · ')
}

const stil = StyleSheet.create({
  inhalt: { flexShrink: 1, gap: ABSTAND.m, paddingHorizontal: RAND },
  fuss: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
