import { AUS_DATEI } from '@/platform/kontakte/adressbuch'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { useFinden } from './useFinden'

interface Props {
  finden: ReturnType<typeof useFinden>
  /** Something else on the screen is the thing to do next. */
  leise?: boolean
}

/** What the comparison does with the phone book, and the button that starts it. */
export function Suchen({ finden: { satz, treffer, los, sucht, laeuft }, leise }: Props) {
  const { me } = useKonto()
  const gehen = useGehen()
  if (me?.telefon_bestaetigt === false) {
    return (
      <>
        <Schrift art="neben">
          {t(
            'kf.handy_fehlt',
            'Bestätige zuerst deine eigene Nummer. So forscht niemand fremde Nummern aus.',
          )}
        </Schrift>
        <Knopf
          leise={leise}
          icon="call"
          titel={t('kf.handy', 'Handynummer bestätigen')}
          onPress={() => gehen('/handy-bestaetigen')}
        />
      </>
    )
  }
  return (
    <>
      {treffer ? null : (
        <Schrift art="klein" farbe="nebel">
          {privatText()}
        </Schrift>
      )}
      {AUS_DATEI && !treffer ? (
        <Schrift art="klein" farbe="nebel">
          {t(
            'kf.datei',
            'Im Browser wählst du dazu eine Kontaktdatei (.vcf). Dein Handy macht sie unter Kontakte → Exportieren oder Teilen.',
          )}
        </Schrift>
      ) : null}
      <Knopf
        leise={leise || treffer !== undefined}
        icon="search"
        titel={
          satz.daten?.kontakte_einwilligung
            ? t('kf.los', 'Kontakte durchsuchen')
            : t('kf.zustimmen', 'Zustimmen und Kontakte durchsuchen')
        }
        laedt={sucht}
        disabled={!satz.daten || laeuft}
        onPress={los}
      />
      {!satz.daten && satz.fehler ? (
        <Textknopf mittig titel={t('g.nochmal', 'Erneut versuchen')} onPress={satz.neuLaden} />
      ) : null}
    </>
  )
}

const privatText = (): string =>
  t(
    'kf.privat',
    'Deine Kontakte bleiben auf deinem Gerät: VELUN bekommt nur verschlüsselte Prüfwerte (Hash) und findet damit nur, wer «Über meine Telefonnummer findbar» eingeschaltet hat. Von Leuten, die nicht auf VELUN sind, wird nichts gespeichert. Du kannst die Zustimmung jederzeit widerrufen.',
  )
