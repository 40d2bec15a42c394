/*
 * Checks which message and field errors a form gets for a failed request, from a lost connection
 * to a refusal with errors for single fields.
 */
import { ApiResponse } from './ApiResponse';
import { formErrorFromAPIError } from './formErrorFromAPIError';
import { transportFailure } from './transportFailure';

const labels = { firstName: 'FIRST NAME', email: 'E-Mail' };
const formErrorOf = (error: unknown) =>
  formErrorFromAPIError(error, 'Error', 'Sign-up failed', 'No connection', labels, 'en');
/**
 * The `Response` itself is empty, and the parsed body is handed over separately. Without one, the
 * form's own message has to do.
 */
const refused = (body?: unknown) => new ApiResponse(new Response(null, { status: 422 }), body);

test.each([
  ['a transport failure', transportFailure(null), 'No connection'],
  ['no readable body', refused(), 'Sign-up failed'],
  ['a description alone', refused({ description: 'Closed' }), 'Closed'],
  ['an empty list of errors', refused({ errors: [], description: 'Closed' }), 'Closed'],
  ['no errors in its fields', refused({ errors: { email: [] } }), 'Sign-up failed'],
])('picks a message for %s', (_, error, message) => {
  expect(formErrorOf(error)).toEqual({ message: { title: 'Error', message }, errors: {} });
});

test("uses the form's field names, and gives each field its first error", () => {
  const { message, errors } = formErrorOf(
    refused({
      errors: {
        first_name: ['Too short', 'Odd'],
        email: [{ description: 'Taken' }],
        date_of_birth: 'Missing',
      },
    }),
  );
  expect(message.message).toContain('first name, e-mail and date of_birth');
  // A list of texts, a list of objects and a plain text all end up as a list with one text. "Odd"
  // is dropped as the second error of its field.
  expect(errors).toEqual({ firstName: ['Too short'], email: ['Taken'], dateOfBirth: ['Missing'] });
});
