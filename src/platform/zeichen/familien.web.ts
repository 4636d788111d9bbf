/** The same for browsers, which take the first that the device has. */
export const FAMILIEN = {
  serif: 'Georgia, "Noto Serif", serif',
  mono: 'ui-monospace, Menlo, "Roboto Mono", monospace',
  schreib: '"Snell Roundhand", "Segoe Script", "Dancing Script", cursive',
  schmal:
    '"Avenir Next Condensed", "Roboto Condensed", "Arial Narrow", "Liberation Sans Narrow", Impact, sans-serif',
}
