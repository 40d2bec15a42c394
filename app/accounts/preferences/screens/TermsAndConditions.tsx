import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { containerStyles } from '@/core/edition/layoutConstants';
import { spacings } from '@/core/theme/spacings';
import type { Translate } from '@/localisation/Translate';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { HtmlText } from '@/ui/html/HtmlText';
import { Spinner } from '@/ui/loading/Spinner';

/** The long text renders this many milliseconds after the mount, so that the modal starts to open at once. */
const TERMS_AND_CONDITIONS_DELAY = 20;

/** The server can replace every piece and their count, which then comes as a text. */
const piecesOf = (t: Translate) => {
  const count = Number.parseInt(String(t('terms_and_conditions_pieces_count')), 10) || 0;
  const articles = Array.from({ length: count }, (_, index) => t(`terms_and_conditions_piece_${index + 1}`));
  return [t('terms_and_conditions_start'), ...articles, t('terms_and_conditions_end')];
};

export const TermsAndConditions = () => {
  const { t } = useBaseScreen<'termsAndConditions'>();
  const { bottom } = useSafeAreaInsets();
  const [showTermsAndConditions, setShowTermsAndConditions] = useState(false);

  useEffect(() => {
    const timer = setTimeout(setShowTermsAndConditions, TERMS_AND_CONDITIONS_DELAY, true);
    return () => clearTimeout(timer);
  }, []);

  return (
    // The text holds no control, so the keyboard needs the view itself to scroll it.
    <ScrollView
      tabIndex={0}
      style={containerStyles}
      contentContainerStyle={[styles.text, { paddingBottom: spacings.small + bottom }]}
    >
      {showTermsAndConditions ? (
        piecesOf(t).map((html, index) => !!html && <HtmlText key={index} html={html} variant="footnote" />)
      ) : (
        <Spinner />
      )}
    </ScrollView>
  );
};

TermsAndConditions.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('terms_and_conditions_title'),
  headerLeft: () => null,
  headerRight: () => <HeaderCloseButton />,
}));

const styles = StyleSheet.create({
  text: { gap: spacings.base, padding: spacings.small },
});
