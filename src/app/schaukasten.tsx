export { Schaukasten as default } from '@/shell/kit/schaukasten/Schaukasten'
