/*
 * Wraps the form picker for use among the filters and adds the states of a request that loads the
 * options. While it runs without options, the picker says that it is loading. If it fails without
 * options, an error appears below and the picker offers a retry.
 */
import { StyleSheet, View } from 'react-native';

import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { useTranslation } from '@/localisation/useTranslation';
import { FieldError } from '@/ui/forms/fields/FieldError';
import { PickerFormField } from '@/ui/forms/pickers/PickerFormField';
import type { useFirstPage } from '@/ui/lists/usePagedList';
import { failureTextKey } from '@/ui/loading/FailureMessage';

export type FilterPickerProps = {
  label: string;
  placeHolder: string;
  /**
   * A missing label is shown as an empty text.
   */
  items: readonly { value: number; label: string | null | undefined }[];
  /** It loads the options, if they aren't known from the start. */
  request?: ReturnType<typeof useFirstPage>;
  /**
   * Undefined means that nothing has been chosen yet.
   */
  value: number | undefined;
  onValueChange: (id: number) => void;
  showRequiredCharacter?: boolean;
};

/** The picker is disabled while it has no options. */
export const FilterPicker = ({
  items,
  request,
  showRequiredCharacter = false,
  ...props
}: FilterPickerProps) => {
  const { t, locale } = useTranslation();
  // A failure matters only while there is nothing to choose from, so options that are already
  // there stay usable without an error. The result is the error itself or a falsy value, which is
  // why the JSX converts it with `!!`.
  const failure = items.length === 0 && request?.loadError;
  return (
    <View style={styles.field}>
      <PickerFormField
        {...props}
        items={items.map(({ value, label }) => ({ value, label: label ?? '' }))}
        noOptionsText={request?.refreshing ? t('general_text_loading') : undefined}
        onRetry={failure ? request.onRefresh : undefined}
        showRequiredCharacter={showRequiredCharacter}
        locale={locale}
        alternativeDesign
      />
      {!!failure && <FieldError message={t(failureTextKey(failure))} />}
    </View>
  );
};

const styles = StyleSheet.create({
  field: { marginHorizontal: itemInformationHorizontalMargin },
});
