export { Filters } from './filters/screens/Filters';
export { MapModeContainer } from './mapMode/components/MapModeContainer';
export { SearchModal } from './search/screens/SearchModal';
