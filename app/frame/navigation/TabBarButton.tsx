import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';

import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';

type Props = BottomTabBarButtonProps & { titleKey: TextKey };

/** A tab shows only an icon, so screen readers need a label. */
export const TabBarButton = ({ titleKey, ...props }: Props) => {
  const { t } = useTranslation();
  return <PlatformPressable {...props} aria-label={t(titleKey)} />;
};
