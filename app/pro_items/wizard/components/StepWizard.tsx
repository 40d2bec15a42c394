/*
 * Leads through a list of steps with a header, the content of the active step and a footer with
 * buttons. The only state is the index of that step: "Previous" and "Next" move it by one, and on
 * the last step the main button calls onSubmit instead. Whether a step may be left is decided by
 * the isComplete that the parent passes in on each render.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { FocusScope } from '@/ui/layout/FocusScope';
import { Typography } from '@/ui/text/Typography';

import { FormScreen } from '../../forms/FormScreen';
import { stepPaddingHorizontal } from '../../forms/stepStyles';

export type Step = {
  titleKey: TextKey;
  /**
   * No description line is shown without it.
   */
  descriptionKey?: TextKey;
  content: ReactNode;
  /** "Next" is disabled while this is false. */
  isComplete?: boolean;
};

type Props = { steps: readonly Step[]; isSubmitting: boolean; onSubmit: () => void };

/** Mounts one step at a time, so the values of the steps must be kept by the parent. */
export const StepWizard = ({ steps, isSubmitting, onSubmit }: Props) => {
  const [activeStep, setActiveStep] = useState(0);
  const step = steps[activeStep];
  // Reached with an empty list, or when the list has become shorter than the active index.
  if (!step) return null;
  // With six steps the last index is 5, and from there the index is not raised any further.
  const isLastStep = activeStep === steps.length - 1;

  // Comparing with false keeps a step without isComplete passable; a plain negation would block it
  // for good. The same check guards submitting on the last step.
  const buttons = (
    <StepButtons
      isFirstStep={activeStep === 0}
      isLastStep={isLastStep}
      loading={isSubmitting}
      disabledNextButton={step.isComplete === false}
      onPreviousPress={() => setActiveStep(activeStep - 1)}
      onNextPress={isLastStep ? onSubmit : () => setActiveStep(activeStep + 1)}
    />
  );

  return (
    // A new key starts each step at the top, and moves the keyboard focus there.
    <FocusScope key={activeStep} takesFocus style={containerStyles}>
      <FormScreen footer={buttons}>
        <StepHeader step={step} activeStep={activeStep} stepCount={steps.length} />
        {step.content}
      </FormScreen>
    </FocusScope>
  );
};

type StepHeaderProps = { step: Step; activeStep: number; stepCount: number };

/**
 * The index counts from 0 and the display from 1, so index 0 of six steps reads "1 / 6".
 */
const StepHeader = ({ step: { titleKey, descriptionKey }, activeStep, stepCount }: StepHeaderProps) => {
  const { t } = useTranslation();
  return (
    <View style={[stepPaddingHorizontal, styles.header]}>
      <Typography variant="subhead" color="grey-dark">
        {`${t('new_item_step_text')} ${activeStep + 1} / ${stepCount}`}
      </Typography>
      <Typography role="heading" aria-level={2} variant="title-2">
        {t(titleKey)}
      </Typography>
      {descriptionKey && <Typography>{t(descriptionKey)}</Typography>}
    </View>
  );
};

type StepButtonsProps = {
  isFirstStep: boolean;
  isLastStep: boolean;
  /**
   * True while the item is being submitted. "Previous" is disabled then, so the user cannot go
   * back and change values that are already on their way.
   */
  loading: boolean;
  disabledNextButton: boolean;
  onPreviousPress: () => void;
  onNextPress: () => void;
};

/**
 * Draws the footer and knows nothing of the step index; the wizard decides what each press does.
 */
const StepButtons = ({
  isFirstStep,
  isLastStep,
  loading,
  disabledNextButton,
  onPreviousPress,
  onNextPress,
}: StepButtonsProps) => {
  const { t } = useTranslation();

  // The View around "Previous" stays even when it is empty on the first step. It is the first of
  // two children in a row with space-between, and without it the main button would move to the
  // start of the row.
  return (
    <View style={[stepPaddingHorizontal, styles.buttons]}>
      <View>
        {!isFirstStep && (
          <Button
            text={t('new_item_previous_button_text')}
            type="outlined"
            surfaceColor="onPrimary"
            color="primary"
            disabled={loading}
            purpose="previousStep"
            onPress={onPreviousPress}
            style={styles.button}
          />
        )}
      </View>
      <Button
        text={t(isLastStep ? 'new_item_submit_button_text' : 'new_item_next_button_text')}
        surfaceColor="buttonPrimary"
        color="onPrimary"
        disabled={disabledNextButton}
        loading={loading}
        replaceWithLoader
        onPress={onNextPress}
        style={styles.button}
      />
    </View>
  );
};

/**
 * The shared minimum width keeps both buttons from shrinking below 120 with short texts, while a
 * longer translation can still widen them.
 */
const styles = StyleSheet.create({
  header: { gap: 6, paddingTop: 24, paddingBottom: 16 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: nativeColor('grey-extra-light'),
  },
  button: { minWidth: 120, paddingHorizontal: 16 },
});
