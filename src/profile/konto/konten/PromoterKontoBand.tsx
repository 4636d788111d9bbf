import { useState } from 'react'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { KontoListe } from './KontoListe'
import { artText } from './rollenText'
import { useKonten } from './useKonten'

/** As whom somebody with several accounts recommends the app; most have one, and no band. */
export function PromoterKontoBand({ onFirmaWirdPromoter }: { onFirmaWirdPromoter: () => void }) {
  const konten = useKonten().daten?.konten ?? []
  const [fehler, setFehler] = useState('')
  const jetzt = konten.find(({ aktiv }) => aktiv) ?? konten[0]
  if (!jetzt || konten.length < 2) return null
  return (
    <Karte style={{ borderColor: F.korall }}>
      <Schrift role="heading" aria-level={2}>
        {t('kw.du_bist', 'Du bist:')} <Schrift staerke={700}>{jetzt.name}</Schrift>
        {'  '}
        <Schrift art="klein" farbe="nebel">
          {artText(jetzt)}
        </Schrift>
      </Schrift>
      <KontoListe konten={konten} onFehler={setFehler} ziel="/promoter" />
      {jetzt.art === 'firma' && !jetzt.code ? (
        <>
          <Schrift art="neben" farbe="nebel">
            {t(
              'kw.ohne_code',
              'Die Firma hat noch keinen eigenen Promoter-Code. Code, Link und Material der Firma gibt es, sobald sie Promoter ist.',
            )}
          </Schrift>
          <Knopf titel={t('kw.firma_wird_promoter', 'Firma wird Promoter')} onPress={onFirmaWirdPromoter} />
        </>
      ) : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Karte>
  )
}
