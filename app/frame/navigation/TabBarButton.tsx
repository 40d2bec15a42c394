import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';

import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';

type Props = BottomTabBarButtonProps & { titleKey: TextKey };

/** The tabs show only a picture: this says what it stands for to those who have the screen read to them. */
export const TabBarButton = ({ titleKey, ...props }: Props) => {
  const { t } = useTranslation();
  return <PlatformPressable {...props} aria-label={t(titleKey)} />;
};
