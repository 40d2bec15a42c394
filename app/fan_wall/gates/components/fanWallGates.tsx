/*
 * Provides two prompts that stand before a wall, both drawn by one private component. Each prompt
 * only chooses the icon, the texts and whether the terms must be ticked, and passes its handler
 * through. The tick stays inside the shared component and enables the button, so the handlers
 * receive no value.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { openFanWallTermsAndConditionsScreen } from '@/screen/navigation/openWebBrowserScreen';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/icons';
import { TermsCheckbox } from '@/ui/layout/TermsCheckbox';
import { useBottomInset } from '@/ui/layout/useBottomInset';
import { ScrollArea } from '@/ui/lists/ScrollArea';
import { Typography } from '@/ui/text/Typography';

type PromptProps = {
  venueName?: string | null;
  /**
   * False drops the checkbox, and the button is then enabled at once.
   */
  showTermsAndConditionsCheckbox: boolean;
  onAddToFavoritesPress: () => void;
};

/**
 * The press handler has to record the consent as well when the checkbox is shown, since the prompt
 * itself doesn't report the tick.
 */
export const AddToFavoritesPrompt = ({
  venueName,
  showTermsAndConditionsCheckbox,
  onAddToFavoritesPress,
}: PromptProps) => {
  const { t } = useTranslation();
  return (
    <Gate
      icon="heart-filled"
      message={t('fan_wall_add_to_favorites_message', { venue_name: venueName })}
      buttonText={t('fan_wall_add_to_favorites_button')}
      asksForTerms={showTermsAndConditionsCheckbox}
      onButtonPress={onAddToFavoritesPress}
    />
  );
};

/**
 * The terms are the sole reason for this prompt, so its checkbox can't be turned off.
 */
export const FanWallTermsAcceptance = ({ onProceedButtonPress }: { onProceedButtonPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Gate
      icon="image"
      message={t('fan_wall_accept_terms_conditions_notice')}
      buttonText={t('age_confirmation_notice_proceed')}
      asksForTerms
      onButtonPress={onProceedButtonPress}
    />
  );
};

type GateProps = {
  icon: IconName;
  message: string;
  buttonText: string;
  /** The button stays disabled until the user has ticked the terms. */
  asksForTerms: boolean;
  onButtonPress: () => void;
};

/** Explains what the user has to do before they can see a wall, and offers the button that does it. */
const Gate = ({ icon, message, buttonText, asksForTerms, onButtonPress }: GateProps) => {
  const { t, locale } = useTranslation();
  const navigation = useNavigation();
  // The tick lasts as long as the mounted gate and begins as false, so a user who leaves halfway
  // has to tick again.
  const [isTicked, setIsTicked] = useState(false);
  // The specific paddingBottom wins over the general padding of the column. With an inset of 34
  // the bottom gets 32 + 34 = 66, while the other sides keep 32.
  const paddingBottom = GATE_PADDING + useBottomInset();
  return (
    <ScrollArea nestedScrollEnabled contentContainerStyle={[styles.column, { paddingBottom }]}>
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
 * Gate reads this when it renders, long after the module has loaded, but the styles below read it
 * during loading, so it has to stay above them.
 */
const GATE_PADDING = 32;

const styles = StyleSheet.create({
  column: { gap: 28, padding: GATE_PADDING },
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
