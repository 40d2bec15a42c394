import { StyleSheet, View } from 'react-native';

import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';

import { Button } from '../buttons/Button';
import { Typography } from '../text/Typography';
import { useAnnouncement } from '../text/useAnnouncement';

const TEXT_KEYS = {
  offline: 'general_errors_no_connection',
  unknown: 'general_errors_unknown_error',
} as const;

export type Failure = keyof typeof TEXT_KEYS;

/** Only a request that got no response is blamed on the connection. */
export const failureOfRequest = (error: unknown): Failure =>
  ifIsNetworkRequestFailedError(error) ? 'offline' : 'unknown';

export const failureTextKey = (error: unknown) => TEXT_KEYS[failureOfRequest(error)];

type Props = {
  failure: Failure;
  /** Replaces the general text about a lost connection. */
  offlineText?: string;
  /** Replaces the general text about an unknown error. */
  unknownText?: string;
  onRetry: () => void;
  onBack?: () => void;
};

/** Fills the place of a component whose code or data failed to load, or that threw while rendering. */
export const FailureMessage = ({ failure, offlineText, unknownText, onRetry, onBack }: Props) => {
  const { t } = useTranslation();
  const text = (failure === 'offline' ? offlineText : unknownText) ?? t(TEXT_KEYS[failure]);
  useAnnouncement(text);
  return (
    <View style={styles.message}>
      <View role="alert">
        <Typography color="grey-dark" align="center">
          {text}
        </Typography>
      </View>
      <View style={styles.buttons}>
        <Button text={t('general_text_retry')} onPress={onRetry} />
        {onBack && <Button type="text" color="brand" text={t('accessibility_back')} onPress={onBack} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  message: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 34,
    backgroundColor: nativeColor('surface'),
  },
  buttons: { minWidth: 180, gap: 8 },
});
