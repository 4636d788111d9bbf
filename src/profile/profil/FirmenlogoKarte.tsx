import { StyleSheet, View } from 'react-native'
import { Wiederholen } from '@/shell/ausgang/Wiederholen'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { Badge } from '@/shell/kit/Badge'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { FirmenlogoStand } from '../typen'
import type { useFirmenlogo } from './useFirmenlogo'

type Props = Omit<ReturnType<typeof useFirmenlogo>, 'stand' | 'uebernehmen'> & { stand: FirmenlogoStand }

export function FirmenlogoKarte({ stand: { logo, in_pruefung, id }, ...mehr }: Props) {
  const { laeuft, wartet, fehler, text, waehlen, entfernen } = mehr
  return (
    <Karte style={{ borderColor: F.korall }}>
      <View style={stil.reihe}>
        <Logo id={logo && id ? id : null} />
        <View style={stil.text}>
          <Schrift role="heading" aria-level={2} staerke={800}>
            {t('profil.firmenlogo_titel', 'Euer Firmenlogo = Profilbild')}
          </Schrift>
          {logo && !in_pruefung ? (
            <Badge text={t('profil.firmenlogo_aktiv', 'Steht als Profilbild')} />
          ) : (
            <Schrift art="neben" farbe="nebel">
              {t(
                'profil.firmenlogo_kurz',
                'Ladet euer Logo hoch — es steht dann überall als Profilbild. Wir prüfen es kurz.',
              )}
            </Schrift>
          )}
        </View>
      </View>
      {(laeuft || in_pruefung) && <Hinweis text={t('profil.firmenlogo_pruefung', 'Wird kurz geprüft …')} />}
      {!laeuft && fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {wartet ? <Wiederholen auftraege={[wartet]} /> : null}
      {!laeuft && !fehler && text ? <Hinweis art="ok" text={text} /> : null}
      <Knopf
        icon="image"
        titel={
          logo
            ? t('profil.firmenlogo_ersetzen', 'Logo ändern')
            : t('profil.firmenlogo_hochladen', 'Firmenlogo hochladen')
        }
        laedt={laeuft}
        onPress={waehlen}
      />
      {logo && !laeuft && (
        <Knopf
          klein
          leise
          icon="trash"
          titel={t('profil.firmenlogo_entfernen', 'Logo entfernen')}
          onPress={entfernen}
        />
      )}
      <Schrift art="klein" farbe="nebel">
        {t(
          'profil.firmenlogo_person',
          'Hinter dem Logo steht eine Person: Ein Foto von dir und das Selfie bleiben nötig (unten bei «Fotos»).',
        )}
      </Schrift>
    </Karte>
  )
}

function Logo({ id }: { id: string | null }) {
  const { token } = useKonto()
  return (
    <View style={[stil.kreis, { borderColor: F.linie }]}>
      {id ? (
        <Schutzbild quelle={bildQuelle(pfad`/me/firmenlogo/bild?v=${id}`, token)} ganz style={stil.logo} />
      ) : (
        <Icon name="business" size={34} color={F.violettText} />
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  text: { flex: 1, gap: 6 },
  kreis: {
    width: 84,
    height: 84,
    borderRadius: 42,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  logo: { width: 84, height: 84 },
})
