import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';
import { fallbackLanguage, translatorFor } from '@/localisation/i18n';
import type { TranslateOptions } from '@/localisation/Translate';

import { Button } from '../buttons/Button';
import { Icon, type IconProps } from '../icons/Icon';
import { Typography } from '../text/Typography';

export type PopupButton = {
  /** The title key is also the React key, so it must be unique within a popup. */
  titleKey: string;
  onPress: () => void;
  type: 'filled' | 'outlined';
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  loading?: boolean;
};

type Props = {
  locale?: string;
  textKey?: string;
  /** These values fill the message's placeholders. */
  variablesTextKey?: TranslateOptions;
  buttons?: PopupButton[];
  buttonsStyle?: StyleProp<ViewStyle>;
  icon?: IconProps['icon'];
  tintColor?: ColorName;
};

/** This renders a popup's card and backdrop. `Popup` wraps it in a modal. */
export const PopupContent = ({
  locale = fallbackLanguage,
  textKey,
  variablesTextKey,
  buttons = [],
  buttonsStyle,
  icon,
  tintColor,
}: Props) => {
  const t = translatorFor(locale);
  return (
    <View style={styles.backdrop}>
      <View style={styles.above} />
      <View style={styles.card}>
        {icon && <Icon icon={icon} size={50} tintColor={tintColor} style={styles.icon} />}
        <Typography align="center">{textKey && t(textKey, variablesTextKey)}</Typography>
        <View style={[styles.buttons, buttonsStyle]}>
          {buttons.map(({ titleKey, type, style, ...button }) => (
            <Button
              key={titleKey}
              {...button}
              text={t(titleKey) ?? ''}
              type={type}
              size="small"
              color={type === 'filled' ? 'onPrimary' : 'primary'}
              surfaceColor={type === 'filled' ? 'primary' : 'onPrimary'}
              replaceWithLoader
              style={[styles.button, style]}
            />
          ))}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    padding: 12,
    backgroundColor: nativeColor('backdrop'),
  },
  /** The card starts 80 points above the centre, or higher if its buttons would otherwise be off screen. */
  above: { flexShrink: 1, height: '50%', minHeight: 80, marginBottom: -80 },
  card: {
    width: 320,
    maxWidth: '100%',
    paddingVertical: 32,
    paddingHorizontal: 24,
    borderRadius: 4,
    alignItems: 'center',
    backgroundColor: nativeColor('onPrimary'),
  },
  icon: { marginBottom: 16 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 24,
    rowGap: 12,
    marginTop: 32,
    // A long French title needs nearly the whole card of a narrow phone.
    marginHorizontal: -8,
  },
  button: { minWidth: 92, paddingHorizontal: 12 },
});
