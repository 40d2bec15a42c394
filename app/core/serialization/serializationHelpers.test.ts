/*
 * Covers the lenient parsing of strings from the server, and the naming of multipart fields under
 * the different flags. The bodies are read back as name and value pairs.
 */
import { parseOptionalDate, parseOptionalJSON, serializeObjectAsFormData } from './serializationHelpers';

jest.mock('@/platform/fileParts', () => ({
  appendFile: (form: FormData, field: string, { name }: { name: string }) =>
    form.append(field, `file ${name}`),
}));

const file = (name: string) => ({ uri: `file:///${name}`, name, type: 'image/jpeg' });

/**
 * Pairs keep the order and the repeated names, such as `tags[]`, which an object would merge into
 * one.
 */
const fieldsOf = (form: FormData) => {
  const fields: [string, unknown][] = [];
  form.forEach((value, name) => fields.push([name, value]));
  return fields;
};

test('parses optional strings from the server', () => {
  expect([undefined, '', '{oops', 'null', '3'].map(parseOptionalJSON)).toEqual([null, null, null, null, 3]);
  // Without a time zone the text is read as local time. Months count from 0 in `Date`, so 4 is
  // May.
  expect(parseOptionalDate('2021-05-03 10:00:00')).toEqual(new Date(2021, 4, 3, 10));
  expect(parseOptionalDate('2021-05-03T10:00:00.000Z')).toEqual(new Date(Date.UTC(2021, 4, 3, 10)));
  expect([undefined, '', 'soon'].map(parseOptionalDate)).toEqual([null, null, null]);
});

describe('a multipart body', () => {
  test('contains files and arrays, and omits undefined values', () => {
    const form = serializeObjectAsFormData({
      tags: ['bar', 'club'],
      image: file('a.jpg'),
      city: undefined,
      phone: null,
      age: 0,
    });
    // Null is sent as an empty text, and 0 survives as `0`; only the undefined city has no field.
    expect(fieldsOf(form)).toEqual([
      ['tags[]', 'bar'],
      ['tags[]', 'club'],
      ['image', 'file a.jpg'],
      ['phone', ''],
      ['age', '0'],
    ]);
  });

  test('expands objects and indexed arrays into separate fields, except for the flat keys', () => {
    // With both flags false, `dates` is indexed and expanded. `images` is a flat key, so its
    // elements share the name `images[]` instead of getting `images[0]` and `images[1]`.
    const form = serializeObjectAsFormData(
      {
        address: { street: 'Rue Mercière', city: null },
        dates: [{ from: 1 }, { from: 2, to: 3 }],
        cover_image: file('cover.jpg'),
        images: [file('a.jpg'), file('b.jpg')],
      },
      false,
      ['cover_image', 'images'],
      false,
    );
    expect(fieldsOf(form)).toEqual([
      ['address[street]', 'Rue Mercière'],
      ['address[city]', ''],
      ['dates[0][from]', '1'],
      ['dates[1][from]', '2'],
      ['dates[1][to]', '3'],
      ['cover_image', 'file cover.jpg'],
      ['images[]', 'file a.jpg'],
      ['images[]', 'file b.jpg'],
    ]);
  });
});
