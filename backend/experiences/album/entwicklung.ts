import { bildpruefung } from '../../media/bildpruefung'

export const entwicklung = bildpruefung({
  weg: 'album',
  titel: 'Fotos in Alben',
  alle: ({ album }) => album.fotos,
  entscheiden({ album }, id, foto, gut) {
    if (gut) foto.stand = 'approved'
    else delete album.fotos[id]
  },
})
