import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { name } from '@/shell/optionsname'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { ortsteile } from '../karten/kartentext'
import { PersonFoto } from '../PersonFoto'
import { PrivatPille } from '../PrivatPille'
import type { Vorschlag } from '../typen'
import { Vollblatt } from '../Vollblatt'
import { Anvertrautes } from './Anvertrautes'
import { interessenName, raumantwortText, tieferText } from './antworttext'
import { Passung } from './Passung'

interface Props {
  k: Vorschlag
  /** Likes one photo or sentence; `was` is what the member reads of it. */
  onReagieren: (bezug: string, was: string) => void
  onBlockieren: () => void
  onMelden: () => void
  onZu: () => void
}

/** All that a person shows of themselves, and why they fit. */
export function PersonDetails({ k, onReagieren, onBlockieren, onMelden, onZu }: Props) {
  const { raum_antworten = [], tiefer = [], prompts = [] } = k
  const reagieren = useFunktionen().an('drimo_reagieren')
  const fenster = useWindowDimensions()
  const breite = fotobreite(fenster.width, k.fotos.length)
  const sucht = k.ziel && k.kontext === 'dating' ? `${t('app.sucht', 'sucht')} ${name(k.ziel)}` : ''
  const orte = [...ortsteile(k), sucht].filter(Boolean).join(' · ')
  const fakten = faktenZeile(k)
  return (
    <Vollblatt worte name={k.name} onZu={onZu}>
      <ScrollView
        horizontal
        pagingEnabled
        snapToInterval={breite + ABSTAND.xs}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        style={stil.fotos}
        contentContainerStyle={stil.fotoreihe}
      >
        {k.fotos.map((foto, i) => (
          <View key={foto} style={{ width: breite, height: fenster.height / 2 }}>
            <PersonFoto
              uid={k.user_id}
              foto={foto}
              label={t('hg.foto_n', 'Foto {n} von {name}', { n: i + 1, name: k.name })}
              style={[stil.foto, { backgroundColor: F.pflaumeHell }]}
            />
            {reagieren && (
              <Rundknopf
                aufBild
                icon="chatbubble-ellipses"
                label={t('hg.reagieren', 'Auf dieses Foto reagieren')}
                groesse={48}
                onPress={() => onReagieren(`foto:${i}`, t('hg.foto', 'Foto'))}
                style={stil.auf}
              />
            )}
          </View>
        ))}
      </ScrollView>
      <View style={stil.inhalt}>
        <View style={stil.eng}>
          <Schrift role="heading" aria-level={1} art="titel">
            {`${k.name} ${k.alter}`}
            {k.verifiziert && (
              <Schrift groesse={24} staerke={800} farbe="minze">
                {' ✓'}
              </Schrift>
            )}
          </Schrift>
          <PrivatPille privat={k.privat} />
          {orte ? <Schrift farbe="nebel">{orte}</Schrift> : null}
        </View>
        <Passung k={k} />
        {fakten ? <Schrift art="neben">{fakten}</Schrift> : null}
        {raum_antworten
          .flatMap(({ antworten }) => antworten)
          .map((antwort) => (
            <Schrift key={antwort.frage} art="neben">
              {raumantwortText(antwort)}
            </Schrift>
          ))}
        {tiefer.map((antwort) => (
          <Gesagt key={antwort.id} {...tieferText(antwort)} />
        ))}
        {prompts.map(({ k: satz, t: ende }, i) => (
          <Gesagt key={satz} frage={t(`profil.p_${satz}`, satz)} antwort={ende}>
            {reagieren && (
              <Rundknopf
                icon="chatbubble-ellipses"
                label={t('hg.reagieren_antwort', 'Auf diese Antwort reagieren')}
                onPress={() => onReagieren(`prompt:${i}`, ende)}
              />
            )}
          </Gesagt>
        ))}
        {k.anvertraut && <Anvertrautes werte={k.anvertraut} />}
        {k.bio ? <Schrift>{k.bio}</Schrift> : null}
        <View style={stil.chips}>
          {k.interessen.map((eines) => (
            <View key={eines} style={[stil.chip, { backgroundColor: F.pflaumeHell }]}>
              <Schrift art="neben">{interessenName(eines)}</Schrift>
            </View>
          ))}
        </View>
        <View style={stil.knoepfe}>
          <Knopf klein leise titel={t('ent.blockieren', 'Blockieren')} onPress={onBlockieren} />
          <Knopf klein leise titel={t('ent.melden', 'Melden')} onPress={onMelden} />
        </View>
      </View>
    </Vollblatt>
  )
}

/** Of several photos the next one shows at the edge; a wide window has room for two. */
function fotobreite(fenster: number, anzahl: number): number {
  if (anzahl < 2) return Math.min(fenster, BREITE.formular)
  return fenster < BREITE.formular ? fenster - ABSTAND.xxl : (BREITE.formular - ABSTAND.xs) / 2
}

const Gesagt = ({
  frage,
  antwort,
  children,
}: {
  frage: string
  antwort: string
  children?: React.ReactNode
}) => (
  <Karte style={stil.gesagt}>
    <View style={stil.worte}>
      <Schrift art="neben" farbe="nebel">
        {frage}
      </Schrift>
      <Schrift staerke={600}>{antwort}</Schrift>
    </View>
    {children}
  </Karte>
)

const faktenZeile = ({ groesse_cm, sprachen = [], sternzeichen, musik, aktiv }: Vorschlag): string =>
  [
    groesse_cm && `${groesse_cm} cm`,
    sprachen.map(name).join(', '),
    sternzeichen && t(`sz.${sternzeichen}`, sternzeichen),
    musik && `♫ ${musik}`,
    aktiv === 'heute' && t('js.aktiv_heute', 'heute aktiv'),
    aktiv === 'woche' && t('js.aktiv_woche', 'diese Woche aktiv'),
  ]
    .filter(Boolean)
    .join(' · ')

const stil = StyleSheet.create({
  fotos: { flexGrow: 0 },
  fotoreihe: { gap: ABSTAND.xs },
  foto: { flex: 1 },
  auf: { position: 'absolute', right: ABSTAND.l, bottom: ABSTAND.l },
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND },
  eng: { gap: ABSTAND.xs },
  gesagt: { flexDirection: 'row', alignItems: 'center' },
  worte: { flex: 1, gap: 2 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  chip: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: R.pille },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.s },
})
