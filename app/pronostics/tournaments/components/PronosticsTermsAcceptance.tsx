/*
 * Shows the terms of the game with a checkbox, and lets the user start once it is ticked. The tick
 * is local and lost when the component unmounts; the acceptance itself is left to the caller's
 * `onStartButtonPress`. The link in the checkbox's text opens the full terms through the other
 * callback.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { TermsCheckbox } from '@/ui/layout/TermsCheckbox';
import { useBottomInset } from '@/ui/layout/useBottomInset';
import { ScrollArea } from '@/ui/lists/ScrollArea';

import { TextSheet } from '../../drawers/components/TextSheet';

type Props = { onStartButtonPress: () => void; onShowTermsAndConditionsPress: () => void };

export const PronosticsTermsAcceptance = ({ onStartButtonPress, onShowTermsAndConditionsPress }: Props) => {
  const { t } = useTranslation();
  const [isTicked, setIsTicked] = useState(false);
  // `paddingBottom` takes precedence over the column's `paddingVertical`, so the inset adds to the
  // page padding at the bottom alone. An inset of 34 gives 52 + 34 = 86 there, and the top stays
  // at 52.
  const paddingBottom = PAGE_PADDING + useBottomInset();
  return (
    <ScrollArea style={styles.page} contentContainerStyle={[styles.column, { paddingBottom }]}>
      <TextSheet
        title={t('pronostics_terms_conditions_tab_content_title')}
        text={t('pronostics_terms_conditions_tab_content')}
      />
      <TermsCheckbox
        templateText={t('pronostics_terms_conditions_link')}
        linkText={t('pronostics_text_terms_conditions')}
        value={isTicked}
        onValueChange={setIsTicked}
        onLinkPress={onShowTermsAndConditionsPress}
      />
      <Button
        text={t('pronostics_terms_conditions_accept_button_label')}
        disabled={!isTicked}
        onPress={onStartButtonPress}
        style={styles.button}
      />
    </ScrollArea>
  );
};

/**
 * The component may use this constant although it is declared further down, because it first
 * renders after the module has loaded. The styles below read it at once, so it has to stay above
 * them.
 */
const PAGE_PADDING = 52;

const styles = StyleSheet.create({
  page: { backgroundColor: nativeColor('surface') },
  column: { gap: 42, paddingVertical: PAGE_PADDING, paddingHorizontal: 28 },
  /** The French title needs nearly the whole width of a narrow phone. */
  button: { marginHorizontal: -8, paddingHorizontal: 0 },
});
