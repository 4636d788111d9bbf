/** What the map is drawn in: the app's two themes, and as from the air. */
export const FARBEN = {
  dunkel: {
    grund: '#1a0f22',
    land: '#2b1b38',
    gemeinde: '#452f59',
    kanton: '#6b5180',
    see: '#27466b',
    name: '#e4d7ee',
    hof: '#1a0f22',
  },
  hell: {
    grund: '#e9e3ef',
    land: '#fbf9fd',
    gemeinde: '#ebe4f1',
    kanton: '#b9a6c9',
    see: '#a9d3ef',
    name: '#3a2a49',
    hof: '#ffffff',
  },
  luft: {
    grund: '#69785a',
    land: '#56703f',
    gemeinde: '#4f6839',
    kanton: '#cfd8b8',
    see: '#1d4a5f',
    name: '#ffffff',
    hof: '#22301a',
  },
}

export type Farben = (typeof FARBEN)['hell']
