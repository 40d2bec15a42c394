/*
 * Holds the values of one section while they are edited and returns them through a callback in the
 * route parameters. Each render compares the cleaned values with those the screen was opened with;
 * the result enables the save button and arms the leave guard. Saving validates the fields, leaves
 * the screen and then passes the values on. The template decides which of the two editors is shown
 * and which half of the values is returned.
 */
import { useRef, useState } from 'react';

import { isDeepEqual } from '@/core/collections/isDeepEqual';
import { useSelector } from '@/core/store/useSelector';
import { keyboard } from '@/platform/keyboard';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { useLeaveGuard } from '@/screen/leaving/useLeaveGuard';
import type { RouteParams } from '@/screen/routes';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { ConfirmPopup } from '../../forms/ConfirmPopup';
import { FormScreen } from '../../forms/FormScreen';
import { useSaveButton } from '../../forms/useSaveButton';
import { CommonSectionEditor } from '../components/CommonSectionEditor';
import { OpeningHoursSectionEditor } from '../components/OpeningHoursSectionEditor';
import { getSectionTemplate, type TemplatesState } from '../sectionTemplatesSelectors';
import { hasMissingTime, withoutEmptyValues } from '../sectionValues';

/** Edits a copy of one section's values. It sends nothing itself, but hands them to the screen that opened it. */
export const SectionInformationScreen = () => {
  const { navigation, navigationParams } = useBaseScreen<'sectionInformation'>();
  const { sectionID, additionalInformation, unsavedInformation, onChangeAdditionalInformation } =
    navigationParams;
  // The first template is kept, so that reloaded categories can't take the form away.
  const [section] = useState(
    useSelector((state: TemplatesState) => getSectionTemplate(state, { sectionID })),
  );
  // Unsaved values take precedence, but the spread is shallow: an unsaved `openingHours` replaces
  // the whole stored week, not single days.
  const [values, setValues] = useState(() =>
    withoutEmptyValues({ ...additionalInformation, ...unsavedInformation }),
  );
  // While this is set, the popup is visible, and `answer` resolves the promise that the leave
  // guard was given.
  const [question, setQuestion] = useState<{ answer: (agrees: boolean) => void }>();
  const editor = useRef<{ validate(): boolean }>(null);

  const filled = withoutEmptyValues(values);
  // The comparison leaves out `unsavedInformation`, so values restored from it count as changes
  // from the start.
  const thereAreChanges = !isDeepEqual(filled, withoutEmptyValues(additionalInformation));

  const { leaveSaved } = useLeaveGuard(
    thereAreChanges,
    () => new Promise<boolean>((answer) => setQuestion({ answer })),
  );

  // The raw values are checked for a missing time, so a day with one of its times still blank
  // keeps the button from saving.
  useSaveButton(thereAreChanges && !hasMissingTime(values), () => {
    // The opening hours editor takes no ref, so `current` is null and the result undefined.
    // Comparing with false lets that case go on to save.
    if (editor.current?.validate() === false) return;
    leaveSaved(() => {
      keyboard.dismiss();
      navigation.goBack();
      // Only the half that belongs to this kind of section is returned. The other key is absent,
      // so a receiver that spreads the result over older values keeps its other half.
      const { openingHours, commonSections } = filled;
      onChangeAdditionalInformation(section?.isOpeningHoursSection ? { openingHours } : { commonSections });
    });
  });

  const answerQuestion = (agrees: boolean) => {
    // Clearing the state hides the popup. The `question` of this render still holds the old
    // object, so it can be answered afterwards.
    setQuestion(undefined);
    question?.answer(agrees);
  };

  // This return has to come after all hooks, which must run in the same order on each render.
  if (!section) return null;
  return (
    <FormScreen>
      {section.isOpeningHoursSection ? (
        <OpeningHoursSectionEditor
          section={section}
          openingHours={values.openingHours}
          onChangeOpeningHours={(change) =>
            setValues((old) => ({ ...old, openingHours: { ...old.openingHours, ...change } }))
          }
        />
      ) : (
        <CommonSectionEditor
          ref={editor}
          section={section}
          values={values.commonSections}
          onChangeAttributeValue={(patch) =>
            setValues((old) => ({ ...old, commonSections: { ...old.commonSections, ...patch } }))
          }
        />
      )}
      <ConfirmPopup
        visible={question !== undefined}
        textKey="edit_additional_information_confirmation_popup_body"
        icon="success"
        tintColor="success"
        onOkPress={() => answerQuestion(true)}
        onCancelPress={() => answerQuestion(false)}
      />
    </FormScreen>
  );
};

// The title comes from the route parameters, so the header needs no lookup of the template.
SectionInformationScreen.navigationOptions = ({
  route,
}: {
  route: { params: RouteParams['sectionInformation'] };
}) => ({
  title: route.params.title,
  headerLeft: () => <HeaderCloseButton />,
  headerRight: () => null,
});
