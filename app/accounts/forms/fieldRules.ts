import { EmailValidator, MinLengthValidator, NotEmptyValidator, PhoneValidator } from '@/ui/forms/validators';

/** Every form that asks for one of these values checks it in the same way. */
export const fieldRules = {
  notEmpty: [new NotEmptyValidator()],
  email: [new NotEmptyValidator(), new EmailValidator()],
  username: [new MinLengthValidator(4)],
  password: [new NotEmptyValidator(), new MinLengthValidator(8)],
  phone: [new MinLengthValidator(8), new PhoneValidator()],
};
