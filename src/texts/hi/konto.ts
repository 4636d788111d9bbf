/*
 * Hindi texts for the account area. The z_ entries name the subjects of consent, such as location,
 * advertising mail and health details; the rest are title and sign-out.
 */
import type { Uebersetzung } from '../de'

export const konto: Uebersetzung['konto'] = {
  z_agb: 'शर्तें और डेटा सुरक्षा',
  z_sensibel: 'संवेदनशील प्रोफ़ाइल फ़ील्ड',
  z_biometrie: 'सेल्फ़ी सत्यापन (बायोमेट्रिक)',
  z_standort: 'लोकेशन',
  z_marketing: 'विज्ञापन ई-मेल',
  z_kontakte: 'संपर्क मिलान (ऐप)',
  z_gesundheit: 'स्वास्थ्य जानकारी (रूम स्वास्थ्य)',
  z_geschuetzt_bilder: 'सुरक्षित क्षेत्र में AI से तस्वीर की जाँच',
  logout: 'साइन आउट करें',
  titel: 'मेरा अकाउंट',
}
