import type { ImageSourcePropType } from 'react-native';

export type AccountType = {
  labelKey: string;
  /** What the server calls it. */
  value: string;
  image: ImageSourcePropType;
};

/** The kinds of account that a new user chooses from. */
export const AccountType = {
  PERSONAL: {
    labelKey: 'account_type_personal',
    value: 'client',
    image: require('@/assets/personal-account-registration.png'),
  },
  PROFESSIONAL: {
    labelKey: 'account_type_professional',
    value: 'business_admin',
    image: require('@/assets/professional-account-registration.png'),
  },
} satisfies Record<string, AccountType>;
