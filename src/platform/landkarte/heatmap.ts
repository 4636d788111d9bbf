import type { HeatmapLayerSpecification } from 'maplibre-gl'

/** How warm places glow: softly from afar, and wider the nearer one comes. */
export const HEATMAP: HeatmapLayerSpecification['paint'] = {
  'heatmap-weight': ['interpolate', ['linear'], ['get', 'stufe'], 1, 0.75, 4, 1],
  'heatmap-intensity': ['interpolate', ['linear'], ['zoom'], 4, 3, 9, 2.2, 12, 1.6],
  'heatmap-radius': [
    'interpolate',
    ['exponential', 1.6],
    ['zoom'],
    ...[4, 22, 7, 44, 9, 72, 11, 125, 13, 280, 15, 700],
  ] as never,
  'heatmap-color': [
    'interpolate',
    ['linear'],
    ['heatmap-density'],
    0,
    'rgba(255,79,122,0)',
    0.15,
    'rgba(255,150,120,0.30)',
    0.4,
    'rgba(255,79,122,0.55)',
    0.7,
    'rgba(214,61,200,0.68)',
    1,
    'rgba(139,61,255,0.8)',
  ],
  'heatmap-opacity': ['interpolate', ['linear'], ['zoom'], 11, 0.95, 15, 0.45],
}
