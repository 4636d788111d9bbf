import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Llamar',
  tab_hilfe: 'Ayuda (PIMO)',
  gelesen: 'Leído: la persona ha visto tu mensaje.',
  zugestellt: 'Ha llegado: aún sin leer.',
  gesendet: 'Enviado: aún no ha llegado.',
  alle: 'Mostrar todas las funciones',
  frage: '¿Quieres VELUN en la vista sencilla?',
  frage_text: 'Letra más grande, menos botones.',
  frage_spaeter: 'Puedes cambiarlo cuando quieras en la cuenta.',
  ja: 'Sí, vista sencilla',
  nein: 'No, vista completa',
  titel: 'Vista sencilla',
  schalter_text: 'Letra más grande, menos botones: abajo solo Chats, Llamar y Ayuda.',
  konto: 'Mi cuenta',
  person: 'Añadir persona',
  person_nummer: 'Añadir persona con su número de teléfono',
  adressbuch: 'De mi agenda',
  mehr: 'Más',
  ablehnen_frage: '¿Seguro que quieres rechazar la solicitud de {name}?',
  loeschen_frage: '¿Seguro que quieres eliminar este mensaje?',
}
