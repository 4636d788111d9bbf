export { Schaukasten as default } from '@/shell/Schaukasten'
