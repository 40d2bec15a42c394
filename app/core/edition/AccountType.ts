import type { ImageSourcePropType } from 'react-native';

export type AccountType = {
  labelKey: string;
  /** The server identifies the account type by this value. */
  value: string;
  image: ImageSourcePropType;
};

/** A new user chooses one of these at sign-up. */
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
