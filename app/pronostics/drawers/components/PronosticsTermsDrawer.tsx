/*
 * Shows the terms and conditions in a bottom drawer, with title and text both taken from the
 * translations. The title also names the drawer for screen readers, and closing is left to
 * onClose.
 */
import { useTranslation } from '@/localisation/useTranslation';
import { BottomDrawer } from '@/ui/drawer/BottomDrawer';

import { textDrawerStyle, TextSheet } from './TextSheet';

export const PronosticsTermsDrawer = ({ onClose }: { onClose: () => void }) => {
  const { t } = useTranslation();
  const title = t('pronostics_terms_conditions_popup_title');
  return (
    <BottomDrawer accessibilityLabel={title} hasCloseButton onClose={onClose} style={textDrawerStyle}>
      <TextSheet title={title} text={t('pronostics_terms_conditions_popup_content')} />
    </BottomDrawer>
  );
};
