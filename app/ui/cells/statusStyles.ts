import type { ViewStyle } from 'react-native';

const status = (color: string, backgroundColor: string) => ({
  textColor: { color },
  containerStyle: {
    height: 16,
    borderRadius: 8,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor,
  } satisfies ViewStyle,
});

/** Published items get no badge, so that status is missing here. Each text has a contrast of at least 4.5. */
export const STYLES_BY_STATUS = {
  approved: status('#15791b', '#d1f5d3'),
  in_review: status('#0060c0', '#cce2f9'),
  rejected: status('#b72d4a', '#ffd9e1'),
  draft: status('#3f3f3f', '#eaeaea'),
  paid: status('#ab4600', '#ffe1cc'),
};

export const hasStatusStyle = (name: string): name is keyof typeof STYLES_BY_STATUS =>
  Object.hasOwn(STYLES_BY_STATUS, name);
