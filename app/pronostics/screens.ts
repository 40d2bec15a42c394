export { PronosticsTermsDrawer } from './drawers/components/PronosticsTermsDrawer';
export { TournamentInformationDrawer } from './drawers/components/TournamentInformationDrawer';
export { PronosticsTournament } from './tournaments/screens/PronosticsTournament';
