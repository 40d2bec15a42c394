import type { Context } from '../http/Context';
import { type FieldErrors, invalidFields } from '../http/HttpError';
import { type Body, textField } from '../http/readBody';
import { translate } from '../http/translate';
import type { Account } from './Account';
import { findAccountByEmail, isUsernameTaken } from './accounts';

const MIN_PASSWORD_LENGTH = 8;

/** This is the longest address that a mail server accepts. The pattern would take seconds for a text of 100,000 letters. */
const MAX_EMAIL_LENGTH = 254;
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/**
 * Throws a validation error for invalid fields. A missing field is an error only for a new account. `except` is the
 * account being edited, which may keep its own e-mail address and username.
 */
export const checkAccountFields = (c: Context, body: Body, except?: Account) => {
  const errors: FieldErrors = {};
  const isGiven = (field: string) => !except || field in body;
  const { world } = c.var;

  for (const field of ['first_name', 'last_name']) {
    if (isGiven(field) && !textField(body, field)) {
      errors[field] = [translate(c, 'Ce champ est obligatoire.', 'This field is needed.')];
    }
  }

  if (isGiven('email')) {
    const email = textField(body, 'email');
    const owner = findAccountByEmail(world, email);
    if (email.length > MAX_EMAIL_LENGTH || !EMAIL.test(email)) {
      errors.email = [
        translate(c, "Cette adresse e-mail n'est pas valide.", 'This is not an e-mail address.'),
      ];
    } else if (owner && owner !== except) {
      errors.email = [
        translate(c, 'Cette adresse a déjà un compte.', 'This address already has an account.'),
      ];
    }
  }

  const username = textField(body, 'username');
  if (username && isUsernameTaken(world, username, except)) {
    errors.username = [translate(c, 'Ce nom est déjà pris.', 'This name is taken.')];
  }

  if (!except) checkPassword(c, textField(body, 'password'), 'password', errors);
  if (Object.keys(errors).length > 0) throw invalidFields(errors);
};

export const checkPassword = (c: Context, password: string, field: string, errors: FieldErrors = {}) => {
  if (password.length >= MIN_PASSWORD_LENGTH) return;
  errors[field] = [
    translate(
      c,
      `Le mot de passe doit compter au moins ${MIN_PASSWORD_LENGTH} caractères.`,
      `The password needs at least ${MIN_PASSWORD_LENGTH} characters.`,
    ),
  ];
};
