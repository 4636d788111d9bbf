import type { ProfilDaten, ProfilFoto } from '@/profile/typen'
import { useDaten } from '@/shell/daten/useDaten'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { EinrichtungKarte, useEinrichtung } from '../einrichtung/EinrichtungKarte'
import { useLage } from '../gespraech/useGespraech'
import { PimoKarten } from '../lernen/PimoKarten'
import type { Tagesfrage as Frage, Tagesserie } from '../typen'
import { GespraechKarte } from './GespraechKarte'
import { Gruss } from './Gruss'
import { Naechster } from './Naechster'
import { PlanenKarte } from './PlanenKarte'
import { Schrittliste } from './Schrittliste'
import { Serie } from './Serie'
import { schritte } from './schritte'
import { Tagesfrage } from './Tagesfrage'
import { Wege } from './Wege'

/** Pimo's home: what comes next, and a little something for each day. */
export function Pimo() {
  const { me } = useKonto()
  const profil = useDaten<ProfilDaten>('/me/profil')
  const fotos = useDaten<ProfilFoto[]>('/me/fotos')
  // From the start, with the others: nothing moves once the page is there.
  const tagesfrage = useDaten<Frage>('/me/tagesfrage')
  const serie = useDaten<Tagesserie>('/me/serie')
  const einrichtung = useEinrichtung()
  const lage = useLage()
  const alle = [profil, fotos, lage]

  return (
    <Seite
      daten={{
        daten: einrichtung.laedt ? undefined : fotos.daten && lage.daten && profil.daten,
        fehler: alle.map(({ fehler }) => fehler).find(Boolean) ?? '',
        neuLaden: () => Promise.all(alle.map(({ neuLaden }) => neuLaden())),
      }}
      umrisse="karten"
    >
      {(daten) => {
        const liste = schritte({
          me,
          profil: daten,
          fotos: fotos.daten ?? [],
          gespraech: lage.daten?.gespraech ?? null,
        })
        return (
          <>
            {/* The next step stands right below. */}
            <EinrichtungKarte einrichtung={einrichtung} hier={['foto', 'selfie', 'suche']} />
            <Gruss name={me?.display_name ?? ''} prozent={daten.vollstaendigkeit?.prozent ?? 0} />
            <PimoKarten nurNachher />
            <Naechster schritt={liste.find(({ fertig }) => !fertig)} />
            <PlanenKarte />
            <Tagesfrage datensatz={tagesfrage} />
            <Serie datensatz={serie} />
            <Schrittliste schritte={liste} />
            <GespraechKarte onBestaetigt={profil.neuLaden} />
            <Wege />
            <Schrift art="klein" farbe="nebel" style={{ textAlign: 'center' }}>
              {t(
                'app.pimo_ki',
                'PIMO ist eine KI. Sie sieht keine Angaben, Räume oder Bilder aus deinem geschützten Bereich, nie deinen genauen Standort, nie deine E-Mail. Jedes Bild, das du im Profil, in Stories, im Chat oder im geschützten Bereich zeigst, prüft vorher automatisch eine KI-Bildprüfung.',
              )}
            </Schrift>
          </>
        )
      }}
    </Seite>
  )
}
