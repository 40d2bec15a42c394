import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';

import { useTranslation } from '@/localisation/useTranslation';
import { HeaderIconButton } from '@/screen/headers/HeaderIconButton';

/** Puts the save button into the header. A keystroke doesn't re-render the header, yet the latest handler runs. */
export const useSaveButton = (isEnabled: boolean, onSavePressed: () => void) => {
  const navigation = useNavigation();
  const label = useTranslation().t('general_text_save');
  const latest = useRef(onSavePressed);
  useLayoutEffect(() => {
    latest.current = onSavePressed;
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderIconButton
          icon="save-check"
          accessibilityLabel={label}
          disabled={!isEnabled}
          opacityOnDisabled
          onPress={() => latest.current()}
        />
      ),
    });
  }, [navigation, label, isEnabled]);
};
