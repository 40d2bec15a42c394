import { StyleSheet, View } from 'react-native';

import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { useTranslation } from '@/localisation/useTranslation';
import { PickerFormField } from '@/ui/forms/pickers/PickerFormField';

type Props = {
  label: string;
  placeHolder: string;
  items: readonly { value: number; label: string | null | undefined }[];
  value: number | undefined;
  onValueChange: (id: number) => void;
  showRequiredCharacter?: boolean;
};

/** The picker is disabled while it has no options. */
export const FilterPicker = ({ items, showRequiredCharacter = false, ...props }: Props) => {
  const { locale } = useTranslation();
  return (
    <View style={styles.field}>
      <PickerFormField
        {...props}
        items={items.map(({ value, label }) => ({ value, label: label ?? '' }))}
        showRequiredCharacter={showRequiredCharacter}
        locale={locale}
        alternativeDesign
      />
    </View>
  );
};

const styles = StyleSheet.create({
  field: { marginHorizontal: itemInformationHorizontalMargin },
});
