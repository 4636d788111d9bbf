/*
 * Hindi chat notices and day labels. The word used for yesterday can also mean tomorrow, so it
 * relies on past dates.
 */
import type { Uebersetzung } from '../de'

export const chat: Uebersetzung['chat'] = {
  beendet: 'यह कनेक्शन ख़त्म हो गया है।',
  erst_verif: 'फ़ोटो सत्यापन के बाद ही तुम लिख सकते हो।',
  inaktiv: 'यह अकाउंट अब सक्रिय नहीं है।',
  heute: 'आज',
  gestern: 'कल',
  bevor: 'मिलने से पहले',
  uebersetzen: 'अनुवाद करें',
}
