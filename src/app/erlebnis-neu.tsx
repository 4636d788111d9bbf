export { ErlebnisNeu as default } from '@/experiences/neu/ErlebnisNeu'
