/*
 * Shows a drawer with a text field and sends the typed text through the callback it was given. The
 * sending state and the errors come from the store, while the awaited result decides whether the
 * drawer hides and the success message appears. Until then the text lives only in this component,
 * and any text at all makes a dismissal ask for confirmation first.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { StateOf } from '@/core/store/featureState';
import { isReportableNotFound } from '@/core/store/missingRecords';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { dismissAlerts } from '@/platform/alert';
import { useActionCreators } from '@/screen/useActionCreators';
import { TextButton } from '@/ui/buttons/TextButton';
import { Separator } from '@/ui/cells/Separator';
import { BottomDrawer, type BottomDrawerHandle } from '@/ui/drawer/BottomDrawer';
import { TopBanner } from '@/ui/popups/TopBanner';
import { TextArea } from '@/ui/text/TextArea';
import { Typography } from '@/ui/text/Typography';

import { askToConfirm } from '../../entries/askToConfirm';
import { useFocusAfterMenu } from '../../entries/useFocusAfterMenu';
import type { ReportDrawerInfo } from '../ReportDrawerInfo';
import type { reportDrawerReducers } from '../reportDrawerReducer';

type Props = { info: ReportDrawerInfo; onClose: () => void };

/**
 * The limit is enforced by the text area alone; sending does not check it again.
 */
const MAX_LENGTH = 500;

/** Asks why a post, a comment or a user is reported, and sends the report. */
export const ReportDrawer = ({ info: { type, onSaveButtonPress }, onClose }: Props) => {
  const { t } = useTranslation();
  const { resetFanWallReportDrawerError: clearError, showSuccessMessage } = useActionCreators();
  const { loading, error, otherError } = useSelector(
    (state: StateOf<typeof reportDrawerReducers>) => state.reportDrawerReducer,
  );
  const drawer = useRef<BottomDrawerHandle>(null);
  const input = useFocusAfterMenu();
  // An empty string means that there is nothing to lose or to send: it turns off both the
  // confirmation and the send button.
  const [text, setText] = useState('');

  const send = async () => {
    const result = await onSaveButtonPress(text);
    // An ordinary failure keeps the drawer and its text, so that the user can send again. A target
    // that can no longer be found counts as done, because there is nothing left to report: the
    // user sees the same success message.
    if (result.stale || (result.error && !isReportableNotFound(result.payload))) return;
    // A successful report has already reset the store to its closed state, so the drawer may be
    // unmounted by now and the ref empty. The message is shown in either case.
    drawer.current?.hide();
    showSuccessMessage(
      t('fan_wall_report_common_success_banner_title'),
      t('fan_wall_report_common_success_banner_body'),
    );
  };

  const confirmDismissal = () => askToConfirm(t, `fan_wall_report_${type}_close_cancel_dialog`);
  // A slow report may go through during the question, which then has nothing left to ask.
  useEffect(() => dismissAlerts, []);

  // The code for an unknown error becomes a general text, and otherwise the server's explanation
  // is shown. For 'reportable::NOT_FOUND' the error is null, so no banner appears, which agrees
  // with how sending treats that case.
  const errorText = otherError === 'reportable::UNKNOWN_ERROR' ? t('general_text_try_again') : error;
  // The kind is part of the key: 'comment' gives 'fan_wall_report_comment_title'. A new kind
  // therefore needs its own title, description and closing dialog texts.
  const title = t(`fan_wall_report_${type}_title`);
  return (
    <BottomDrawer
      ref={drawer}
      accessibilityLabel={title}
      banner={errorText && !loading ? <TopBanner text={errorText} onClose={clearError} /> : null}
      confirmDismissal={text === '' ? undefined : confirmDismissal}
      onDragStart={clearError}
      onClose={onClose}
    >
      <Typography role="heading" variant="headline" align="center" style={styles.title}>
        {title}
      </Typography>
      <Separator />
      <View style={styles.form}>
        <Typography>{t(`fan_wall_report_${type}_description`)}</Typography>
        <TextArea
          ref={input}
          value={text}
          onChangeText={setText}
          placeholder={t('fan_wall_report_common_placeholder')}
          textVariant="callout"
          maxLength={MAX_LENGTH}
          scrollEnabled
          style={styles.input}
        />
      </View>
      <View style={styles.buttons}>
        <TextButton
          text={t('general_text_cancel')}
          color="grey-extra-dark"
          purpose="closeDrawer"
          onPress={() => drawer.current?.dismiss()}
        />
        <TextButton
          text={t('general_text_send')}
          color="links"
          bold
          disabled={text === ''}
          loading={loading}
          onPress={send}
        />
      </View>
    </BottomDrawer>
  );
};

const styles = StyleSheet.create({
  title: { padding: 16 },
  form: { gap: 12, paddingTop: 16, paddingHorizontal: 16 },
  input: {
    /** Five whole lines fit. */
    height: 129,
    padding: 12,
    borderRadius: 8,
    textAlignVertical: 'top',
    backgroundColor: nativeColor('grey-extra-light'),
  },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
  },
});
