/*
 * Draws a scrollable column with a badge, a message, an optional terms checkbox and a button. The
 * tick is local state that does nothing but enable the button; the caller supplies the texts and
 * hears of the press alone.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { openFanWallTermsAndConditionsScreen } from '@/screen/openWebBrowserScreen';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/icons';
import { TermsCheckbox } from '@/ui/layout/TermsCheckbox';
import { ScrollArea } from '@/ui/lists/ScrollArea';
import { Typography } from '@/ui/text/Typography';

type Props = {
  icon: IconName;
  message: string;
  buttonText: string;
  /** The button stays disabled until the user has ticked the terms. */
  asksForTerms?: boolean;
  /**
   * When the terms are asked for, a press can only follow a tick, so the caller may take it as
   * consent. Otherwise the button works from the start.
   */
  onButtonPress: () => void;
};

/** Explains what the user has to do before they can see a wall, and offers the button that does it. */
export const FanWallGate = ({ icon, message, buttonText, asksForTerms = false, onButtonPress }: Props) => {
  const { t, locale } = useTranslation();
  const navigation = useNavigation();
  // Each mount starts unticked, and the tick is lost when the gate goes away. Storing the consent
  // is up to the handler of the press.
  const [isTicked, setIsTicked] = useState(false);
  return (
    <ScrollArea nestedScrollEnabled contentContainerStyle={styles.column}>
      <View style={styles.badge}>
        <Icon icon={icon} size={36} tintColor="links" />
      </View>
      <Typography align="center" color="grey-extra-dark">
        {message}
      </Typography>
      {asksForTerms && (
        <TermsCheckbox
          templateText={t('fan_wall_accept_terms_conditions_template')}
          linkText={t('fan_wall_accept_terms_conditions_link')}
          value={isTicked}
          onValueChange={setIsTicked}
          onLinkPress={() => openFanWallTermsAndConditionsScreen(navigation, locale)}
        />
      )}
      <Button text={buttonText} disabled={asksForTerms && !isTicked} onPress={onButtonPress} />
    </ScrollArea>
  );
};

/**
 * A radius of 40 is half of the 80 by 80 box, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  column: { gap: 28, padding: 32 },
  badge: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 80,
    borderRadius: 40,
    backgroundColor: nativeColor('grey-extra-light-2'),
  },
});
