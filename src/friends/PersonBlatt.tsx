import { StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { GrossesBild } from '@/shell/kit/bild/GrossesBild'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Knopf } from '@/shell/kit/Knopf'
import { RundeKnoepfe, type RunderKnopf } from '@/shell/kit/RundeKnoepfe'
import { Schrift } from '@/shell/kit/Schrift'
import { Geladen } from '@/shell/kit/seite/Geladen'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useKamera } from '@/shell/wege/useKamera'
import { freundeText, gemeinsamText } from './raumtext'
import { seitText } from './seitText'
import type { Freundschaftsperson } from './typen'

interface Props {
  /** Empty while the sheet is closed. */
  userId: string
  onClose: () => void
  onAnnehmen: (user: string) => void
  onAblehnen: (user: string) => void
  onChat?: (person: Freundschaftsperson) => void
  onAnruf?: (person: Freundschaftsperson, video: boolean) => void
}

/** What the member and one other have in common, and what they can do about it. */
export function PersonBlatt({ userId, onClose, onAnnehmen, onAblehnen, onChat, onAnruf }: Props) {
  const satz = useDaten<Freundschaftsperson>(userId ? pfad`/me/freundschaften/${userId}` : null)
  const gehen = useGehen()
  const dann = (tun: () => void) => () => {
    onClose()
    tun()
  }
  const kamera = useKamera()
  const wege = (person: Freundschaftsperson): RunderKnopf[] => [
    ...(kamera && person.darf_snap !== false
      ? [{ icon: 'camera', text: t('snap.knopf', 'Snap'), tun: dann(() => kamera(userId)) } as const]
      : []),
    ...(onChat
      ? [
          {
            icon: 'chatbubble-ellipses',
            text: t('ko.chat', 'Chat'),
            tun: dann(() => onChat(person)),
          } as const,
        ]
      : []),
    ...(onAnruf
      ? ([
          { icon: 'call', text: t('ko.anruf', 'Anruf'), tun: dann(() => onAnruf(person, false)) },
          { icon: 'videocam', text: t('ko.video', 'Video'), tun: dann(() => onAnruf(person, true)) },
        ] as const)
      : []),
  ]
  return (
    <Blatt
      hoch
      offen={userId !== ''}
      titel={satz.daten?.name ?? t('app.laedt', 'Lädt …')}
      unter={satz.daten?.at_name && `@${satz.daten.at_name}`}
      onClose={onClose}
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        <Geladen satz={satz} umrisse="karten">
          {(daten) => (
            <View style={stil.person}>
              <GrossesBild p={daten} groesse={140} />
              {daten.status === 'keins' ? null : <Schrift staerke={600}>{standText(daten)}</Schrift>}
              <Schrift art="neben" farbe="nebel">
                {freundeText(daten.gemeinsame_freunde) ||
                  t('pb.keine_gem_freunde', 'Keine gemeinsamen Freunde')}
              </Schrift>
              {daten.gemeinsame_raeume?.length ? (
                <Schrift art="neben" farbe="nebel" style={stil.mitte}>
                  {gemeinsamText(daten.gemeinsame_raeume, Number.POSITIVE_INFINITY)}
                </Schrift>
              ) : null}
              {daten.status === 'an_mich' ? (
                <View style={stil.reihe}>
                  <Knopf titel={t('fs.annehmen', 'Annehmen')} onPress={dann(() => onAnnehmen(userId))} />
                  <Knopf
                    leise
                    titel={t('fs.ablehnen', 'Ablehnen')}
                    onPress={dann(() => onAblehnen(userId))}
                  />
                </View>
              ) : null}
              {daten.status === 'freunde' ? (
                <>
                  <RundeKnoepfe knoepfe={wege(daten)} />
                  <Textknopf
                    titel={`${t('ko.profil_ansehen', 'Profil ansehen')} ›`}
                    onPress={dann(() => gehen({ pathname: '/kontakt/[id]', params: { id: userId } }))}
                    style={stil.selbstMitte}
                  />
                </>
              ) : null}
            </View>
          )}
        </Geladen>
      </Blattrolle>
    </Blatt>
  )
}

function standText({ status, seit }: Freundschaftsperson): string {
  if (status === 'an_mich') return t('fs.will_freund', 'möchte mit dir befreundet sein')
  if (status === 'angefragt') return t('fs.wartet', 'wartet auf Antwort')
  return seit ? seitText(seit) : t('pb.freunde', 'Ihr seid Freunde')
}

const stil = StyleSheet.create({
  inhalt: { paddingHorizontal: RAND, paddingTop: ABSTAND.m },
  person: { alignItems: 'center', gap: ABSTAND.m },
  mitte: { textAlign: 'center' },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: ABSTAND.s },
  selbstMitte: { alignSelf: 'center' },
})
