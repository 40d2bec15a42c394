/*
 * Turns tournaments into large cells in a card that fills the tab, and reports the ID of the one
 * that is pressed.
 */
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { CellList } from '@/ui/cells/CellList';
import { CELL_SIZE_LARGE } from '@/ui/cells/cellSizes';
import { Card } from '@/ui/lists/Card';

import type { Tournament } from '../Tournament';

type Props = { tournaments: readonly Tournament[]; onTournamentPress: (tournamentID: number) => void };

export const TournamentsList = ({ tournaments, onTournamentPress }: Props) => {
  const { locale } = useTranslation();
  // The model supplies the cell's texts, which depend on the locale, and the press handler is
  // added here, so that `Tournament` needs no knowledge of navigation.
  const cells = tournaments.map((tournament) => ({
    ...tournament.getDataForTournamentListCell(locale),
    onPress: () => onTournamentPress(tournament.id),
  }));
  return (
    <Card marginTop={0} marginBottom={0} style={styles.fill} containerStyle={styles.fill}>
      <CellList data={cells} cellSize={CELL_SIZE_LARGE} separator />
    </Card>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
