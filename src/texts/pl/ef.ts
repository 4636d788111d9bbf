import type { Uebersetzung } from '../de'

export const ef: Uebersetzung['ef'] = {
  ablage: 'Masz zaproszenie?',
  ablage_t:
    'Masz VELUN z linku z zaproszeniem? W takim razie kod zaproszenia jest w schowku. VELUN zajrzy tam raz — tylko po ten kod, po nic więcej.',
  aendern: 'zmień',
  doch: 'Jednak {name}',
  frage: 'Kto cię zaprosił?',
  gewaehlt: 'Zaproszenie od: {name}',
  link_stimmt: 'Zaproszenie od: {name} — zgadza się?',
  nachsehen: 'Zajrzyj',
  nein_anderer: 'Nie, ktoś inny',
  nein_danke: 'Nie, dziękuję',
  nichts: 'Nikogo nie znaleziono. Sprawdź imię, @nazwę, kod lub numer.',
  niemand: 'Nikt / nie wiem',
  pflicht: 'Powiedz nam, kto cię zaprosił — albo dotknij «Nikt / nie wiem».',
  platz: 'Imię, @nazwa, kod lub numer komórki',
  von: 'Czy zaprosił(a) cię {name}?',
  nachtrag_t: 'Ktoś zaprosił cię do VELUN? Podaj tu tę osobę — wtedy należysz do jej zespołu.',
  nachtrag_ok: 'Dziękujemy — {name} to teraz osoba, która cię zaprosiła.',
}
