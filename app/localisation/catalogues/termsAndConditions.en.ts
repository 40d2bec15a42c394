import { termsAndConditionsFr } from './termsAndConditions.fr';

/** The French text is the one that binds, so everybody reads it. */
export const termsAndConditionsEn: typeof termsAndConditionsFr = {
  ...termsAndConditionsFr,
  terms_and_conditions_title: 'Terms and Conditions',
};
