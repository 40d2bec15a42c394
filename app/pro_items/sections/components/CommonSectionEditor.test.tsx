/*
 * Checks through the ref when a section with a number and a checkbox may be saved. The four cases
 * cover an empty section, a missing number and both sides of the lower limit.
 */
import { render } from '@testing-library/react-native';
import { act, createRef } from 'react';

import { InEnglish } from '@/localisation/localeFixtures';

import type { AttributeFormValue } from '../../saving/AdditionalInformationValues';
import type { SectionTemplate } from '../SectionTemplate';
import { CommonSectionEditor } from './CommonSectionEditor';

const range = { min_value: 8, max_value: 70 };
/**
 * Only the fields that the editor reads are given, hence the cast.
 */
const section = {
  attributes: [
    { id: 1, type: 'NUMBER_RANGE', label: 'Set menu', range },
    { id: 2, type: 'BOOLEAN', label: 'Terrace' },
  ],
} as unknown as SectionTemplate;

// The ticked box alone makes the section non-empty, so the missing number fails. With a minimum of
// 8, 7 fails and 8 passes.
test.each<[Record<number, AttributeFormValue>, boolean]>([
  [{}, true],
  [{ 2: { value: true } }, false],
  [{ 1: { value: 7 } }, false],
  [{ 1: { value: 8 } }, true],
])('may save %j: %s, since a number is compulsory unless the section is empty', async (values, isValid) => {
  const editor = createRef<{ validate(): boolean }>();
  await render(
    <CommonSectionEditor ref={editor} section={section} values={values} onChangeAttributeValue={jest.fn()} />,
    { wrapper: InEnglish },
  );
  // Validating may make fields show errors, which changes state, so it runs inside act.
  await act(async () => expect(editor.current?.validate()).toBe(isValid));
});
