/*
 * Shows a tournament's description in a bottom drawer, under its sport and name. The name also
 * labels the drawer for screen readers; an empty sport name leaves out the overline.
 */
import { BottomDrawer } from '@/ui/drawer/BottomDrawer';

import type { Tournament } from '../../tournaments/Tournament';
import { textDrawerStyle, TextSheet } from './TextSheet';

type Props = { venueTournament: Tournament; onClose: () => void };

export const TournamentInformationDrawer = ({
  venueTournament: { sportName, name, description },
  onClose,
}: Props) => (
  <BottomDrawer accessibilityLabel={name} hasCloseButton onClose={onClose} style={textDrawerStyle}>
    <TextSheet overline={sportName} title={name} text={description} />
  </BottomDrawer>
);
