export const ges = {
  hinweis:
    'VELUN ersetzt keine ärztliche Beratung. Im Notfall: Schweiz 144 (Notruf), 143 (Die Dargebotene Hand), 147 (Kinder und Jugendliche) · Deutschland 112, 0800 111 0 111 (Telefonseelsorge) · Österreich 144, 142 (Telefonseelsorge).',
  einwilligung:
    'Ich willige ausdrücklich ein, dass VELUN meine Angaben in diesem Raum (Gesundheitsdaten) verschlüsselt speichert und nur im Raum «Gesundheit» für Vorschläge nutzt — nie für Werbung, nie für eine KI, nie auf Karten ausserhalb. Widerrufbar im Konto.',
}
