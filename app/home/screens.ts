export { Filters } from './filters/screens/Filters';
export { SearchModal } from './search/screens/SearchModal';
