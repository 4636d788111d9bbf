import type { Uebersetzung } from '../de'

export const ges: Uebersetzung['ges'] = {
  hinweis:
    'VELUN nie zastępuje porady lekarza. W nagłym wypadku: Szwajcaria 144 (numer alarmowy), 143 (Die Dargebotene Hand, telefon zaufania), 147 (dzieci i młodzież) · Niemcy 112, 0800 111 0 111 (telefon zaufania) · Austria 144, 142 (telefon zaufania).',
  einwilligung:
    'Wyraźnie zgadzam się, aby VELUN przechowywał w postaci zaszyfrowanej moje dane z tego pokoju (dane o zdrowiu) i używał ich tylko do propozycji w pokoju «Zdrowie» — nigdy do reklamy, nigdy dla AI, nigdy na kartach poza nim. Zgodę można wycofać w koncie.',
}
