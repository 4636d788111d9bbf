export const intim = {
  sicher_text:
    'Zuerst an einem öffentlichen Ort treffen. Sag einer Freundin oder einem Freund, wo du bist — «Treffen teilen» hilft. Ein Ja gilt nur für jetzt und lässt sich jederzeit zurücknehmen. Angebote gegen Geld, Geschenke oder Escort sind verboten: bitte melden.',
}
