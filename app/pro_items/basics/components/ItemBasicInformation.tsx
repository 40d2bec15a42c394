/*
 * Renders the name and description fields of an event or a place through FormGroup. The parent
 * supplies the texts and gets both back on a change, together with a flag for validation errors.
 * Only labels and placeholders depend on the kind of item; the rules are the same for both.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { FormGroup } from '@/ui/forms/FormGroup';
import { MaxLengthValidator, NotBlankValidator } from '@/ui/forms/validators';

import { stepPaddingHorizontal } from '../../forms/stepStyles';

/**
 * The texts are reported even when they are invalid, so hasErrors must be looked at before they
 * are used. It is a single flag for the form and does not tell which field is wrong.
 */
export type BasicInformation = { name: string; description: string; hasErrors: boolean };

type Props = {
  basicInformation: Pick<BasicInformation, 'name' | 'description'>;
  /** It is also called on mount, and when other texts are given, which tells the parent whether they are valid. */
  onChangeBasicInformation: (basicInformation: BasicInformation) => void;
  isForEvent: boolean;
};

/**
 * The field's own limit and the validator share this number, so that they can't drift apart.
 */
const MAX_DESCRIPTION_LENGTH = 200;

export const ItemBasicInformation = ({ basicInformation, onChangeBasicInformation, isForEvent }: Props) => {
  const { t } = useTranslation();
  // The word becomes part of translation keys, as in "new_item_name_of_event_label", so it can't
  // be reworded without renaming those keys.
  const kind = isForEvent ? 'event' : 'place';
  return (
    <View style={[stepPaddingHorizontal, styles.form]}>
      <FormGroup
        withButton={false}
        showRequiredCharacter
        hideTrailingIcon
        onChangeModel={({ name, description }, hasErrors) =>
          onChangeBasicInformation({ name: String(name), description: String(description), hasErrors })
        }
        inputs={[
          {
            name: 'name',
            value: basicInformation.name,
            label: t(`new_item_name_of_${kind}_label`),
            placeholder: t(`new_item_name_of_${kind}_placeholder`),
            required: true,
            onSubmitValidations: [new NotBlankValidator()],
          },
          {
            name: 'description',
            type: 'text-area',
            value: basicInformation.description,
            label: t('new_item_description_label'),
            placeholder: t(
              isForEvent ? 'new_item_description_event_placeholder' : 'new_item_description_placeholder',
            ),
            required: true,
            maxLength: MAX_DESCRIPTION_LENGTH,
            onSubmitValidations: [new NotBlankValidator(), new MaxLengthValidator(MAX_DESCRIPTION_LENGTH)],
          },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { paddingTop: 24 },
});
