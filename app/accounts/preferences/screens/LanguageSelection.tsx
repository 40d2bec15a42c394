/*
 * Lists the supported languages and keeps the chosen one in local state until the header button
 * applies it. Because the navigator draws that button, an effect hands it over again whenever the
 * choice changes. Leaving the screen without applying drops the choice.
 */
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { supportedLanguages } from '@/core/edition/appConfig';
import { containerStyles } from '@/core/edition/layoutConstants';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { CellList } from '@/ui/cells/CellList';

/** A press only selects a language; the header button applies it. */
export const LanguageSelection = () => {
  const { t, currentLocale, navigation, goBack } = useBaseScreen<'language'>();
  const { chooseLocale } = useActionCreators();
  // Starts at the language in use, so applying without a choice passes the current one.
  const [selectedLocale, setSelectedLocale] = useState(currentLocale);

  const applyText = t('choose_language_text_apply');
  // The button closes over selectedLocale, which therefore has to be a dependency. Opened in 'en'
  // and pressed on 'fr', the screen renders again and the effect installs a button that applies
  // 'fr'; without the dependency it would still apply 'en'. A layout effect runs before the paint,
  // so the header does not show an outdated button first.
  useLayoutEffect(() => {
    const apply = () => {
      void chooseLocale(selectedLocale);
      // Going back does not wait for the locale change, so the screen closes at once.
      void goBack();
    };
    navigation.setOptions({ headerRight: () => <HeaderTextButton text={applyText} onPress={apply} /> });
  }, [navigation, applyText, chooseLocale, selectedLocale, goBack]);

  return (
    <View style={containerStyles}>
      <CellList
        data={supportedLanguages.map((code) => ({
          id: code,
          title: t(`choose_language_lang_${code}`),
          trailingIcon: code === selectedLocale ? 'check' : undefined,
          isSelected: code === selectedLocale,
          onPress: () => setSelectedLocale(code),
        }))}
      />
    </View>
  );
};

LanguageSelection.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('choose_language_title'),
}));
