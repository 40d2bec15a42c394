/*
 * Shows one editor for each attribute of a section, chosen by the attribute's type, and lets the
 * parent validate them together through a ref. Each editor gets callbacks to add and remove its
 * own check, and `validate` runs the checks registered at that moment. Values stay with the
 * parent: they come in through `values`, and changes go out through `onChangeAttributeValue`.
 */
import { type ComponentType, Fragment, type Ref, useImperativeHandle, useState } from 'react';

import type { AttributeType } from '@/catalogue/sections/attributes/attributeTypes';
import { Separator } from '@/ui/cells/Separator';

import type { AttributeEditorProps } from '../../attributeEditors/AttributeEditorProps';
import { BooleanAttribute } from '../../attributeEditors/BooleanAttribute';
import { HtmlAttribute } from '../../attributeEditors/html/HtmlAttribute';
import { NumberRangeAttribute } from '../../attributeEditors/numbers/NumberRangeAttribute';
import { RawTextAttribute } from '../../attributeEditors/RawTextAttribute';
import { SelectAttribute } from '../../attributeEditors/SelectAttribute';
import { TimeIntervalsAttribute } from '../../attributeEditors/times/TimeIntervalsAttribute';
import type { AttributeFormValue } from '../../saving/AdditionalInformationValues';
import type { SectionTemplate } from '../SectionTemplate';
import { withoutEmptyValues } from '../sectionValues';

/**
 * The Record type demands an entry for every AttributeType, so a new type without an editor fails
 * to compile.
 */
const viewComponents: Record<AttributeType, ComponentType<AttributeEditorProps>> = {
  TIME_INTERVALS: TimeIntervalsAttribute,
  ONE_TIME_INTERVAL: TimeIntervalsAttribute,
  RAW_TEXT: RawTextAttribute,
  BOOLEAN: BooleanAttribute,
  HTML: HtmlAttribute,
  SELECT: SelectAttribute,
  NUMBER_RANGE: NumberRangeAttribute,
};

type Props = Pick<AttributeEditorProps, 'onChangeAttributeValue'> & {
  ref?: Ref<{ validate(): boolean }>;
  section: SectionTemplate;
  values: Record<number, AttributeFormValue>;
};

export const CommonSectionEditor = ({ ref, section, values, onChangeAttributeValue }: Props) => {
  // The lazy initial state keeps one Set for the component's lifetime. It is changed in place,
  // since registering a check needs no new render.
  const [validators] = useState(() => new Set<() => boolean>());
  // All checks run, even after one has failed, so that every invalid field shows its error.
  useImperativeHandle(ref, () => ({
    // The checks are mapped first and combined afterwards; calling `every` on them directly would
    // stop at the first failure. With no checks the result is true.
    validate: () => [...validators].map((check) => check()).every(Boolean),
  }));

  // Values are cleaned before the test, so a blank text or an unticked box leaves the section
  // empty. Only ids of this section's attributes count, even if `values` holds others.
  const { commonSections: filled } = withoutEmptyValues({ commonSections: values });
  const isSectionEmpty = !section.attributes.some(({ id }) => id in filled);

  // An editor receives an empty string for a missing value, and also for 0 and false.
  return section.attributes.map((attribute, index) => {
    const Editor = viewComponents[attribute.type];
    return (
      <Fragment key={attribute.id}>
        {index > 0 && <Separator height={8} />}
        <Editor
          attribute={attribute}
          attributeValue={values[attribute.id]?.value || ''}
          isSectionEmpty={isSectionEmpty}
          onChangeAttributeValue={onChangeAttributeValue}
          addValidationCallback={(check) => validators.add(check)}
          removeValidationCallback={(check) => validators.delete(check)}
        />
      </Fragment>
    );
  });
};
