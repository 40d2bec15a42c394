import type { AttributeFormValue } from '../saving/AdditionalInformationValues';
import type { AttributeTemplate } from '../sections/AttributeTemplate';

/** A check returns true when its attribute's value may be saved. */
type Check = () => boolean;

export type AttributeEditorProps = {
  attribute: AttributeTemplate;
  /** It is an empty string while the attribute has no value. */
  attributeValue: NonNullable<AttributeFormValue['value']>;
  /** Leaving a whole section empty deletes it, so no attribute of it is compulsory then. */
  isSectionEmpty: boolean;
  /** The patch is keyed by attribute id. */
  onChangeAttributeValue: (patch: Record<number, AttributeFormValue>) => void;
  addValidationCallback: (check: Check) => void;
  removeValidationCallback: (check: Check) => void;
};
