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

/** Published items get no badge, so that status is missing here. */
export const STYLES_BY_STATUS = {
  approved: status('#0b6e2b', '#dcf5e2'),
  in_review: status('#8a4b00', '#ffedd1'),
  rejected: status('#b00030', '#ffe0e7'),
  draft: status('#595959', '#ececec'),
  paid: status('#0f4f9c', '#dcebfb'),
};

export const hasStatusStyle = (name: string): name is keyof typeof STYLES_BY_STATUS =>
  Object.hasOwn(STYLES_BY_STATUS, name);
