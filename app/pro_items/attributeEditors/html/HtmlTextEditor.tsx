/*
 * Edits HTML in a rich text input with a toolbar for formats and links. The toolbar acts on the
 * input through its ref, while the input reports its HTML, the formats at the cursor and the
 * selection, which drive the callback, the buttons and the place of a new link. HTML is sanitised
 * both when it is loaded and when it is reported. Reports count as edits only after the user has
 * focused the input or pressed a button.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor, stylesForVariantInCurrentTheme } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import type { RichTextHandle, RichTextStyles } from '@/platform/RichTextInputProps';
import { sanitizeHtml } from '@/ui/html/sanitizeHtml';
import { IconButton } from '@/ui/icons/IconButton';
import { lazyComponent } from '@/ui/loading/lazyComponent';

import { STEP_PADDING_HORIZONTAL } from '../../forms/stepStyles';
import { InsertLinkModal, type Link } from './InsertLinkModal';

/**
 * The input's code is loaded separately from the form, when it is first needed.
 */
const RichTextInput = lazyComponent(async () => {
  const chunk = await import('@/platform/RichTextInput');
  // The styles must have loaded before the component is handed over, or it could appear without
  // them.
  await chunk.loadRichTextStyles();
  return chunk.RichTextInput;
});

/**
 * The style name serves twice: it finds the state of the format in what the input reports, and it
 * completes the translation key of the button's label. A link has no command, because its title
 * and address must be asked for first.
 */
const defaultActions = [
  { style: 'h4', icon: 'header', command: 'toggleH4' },
  { style: 'bold', icon: 'bold', command: 'toggleBold' },
  { style: 'italic', icon: 'italic', command: 'toggleItalic' },
  { style: 'underline', icon: 'underline', command: 'toggleUnderline' },
  { style: 'link', icon: 'link', command: undefined },
  { style: 'unorderedList', icon: 'list-bullet', command: 'toggleUnorderedList' },
  { style: 'orderedList', icon: 'list-number', command: 'toggleOrderedList' },
] as const;

type Props = {
  label: string;
  /** Only the first value is loaded. */
  value: string;
  /** It receives the whole content, or an empty string when no text is left. */
  onValueChange: (html: string) => void;
};

export const HtmlTextEditor = ({ label, value, onValueChange }: Props) => {
  const { t } = useTranslation();
  // The value is kept as received next to its sanitised form, so that undoing an edit can give
  // back exactly what was loaded. Later values of the prop are ignored.
  const [initial] = useState(() => ({ value, html: sanitizeHtml(value) }));
  const [activeStyles, setActiveStyles] = useState<RichTextStyles>();
  const [insertLinkModalVisible, setInsertLinkModalVisible] = useState(false);
  const input = useRef<RichTextHandle>(null);
  // The selection is only read when a link is inserted, so a ref spares a render each time the
  // cursor moves.
  const selection = useRef({ start: 0, end: 0 });
  // Once set, this stays true for as long as the editor is mounted.
  const isTouched = useRef(false);
  // This is the HTML that stands for no change. It begins as the sanitised value, and takes over
  // the input's own version with each report that comes before the user's first action.
  const loadedHtml = useRef(initial.html);

  // The input rewrites the HTML that it loads and reports that as a change, though the user has changed nothing.
  const changeHtml = (reported: string) => {
    const html = sanitizeHtml(reported);
    // Suppose the input reports its own version B of the loaded value A. B is remembered and
    // nothing is sent. If the user then types a letter and deletes it, B is reported again and A
    // goes to the form, which therefore sees no change.
    if (isTouched.current) onValueChange(html === loadedHtml.current ? initial.value : html);
    else loadedHtml.current = html;
  };

  const runAction = ({ command }: (typeof defaultActions)[number]) => {
    // Until the input has loaded there is nothing to act on, so a press does nothing, not even
    // open the link dialog.
    if (!input.current) return;
    // This comes before the command, or the resulting report could pass for the input's own
    // rewriting and never reach the form.
    isTouched.current = true;
    if (command) input.current[command]();
    else setInsertLinkModalVisible(true);
  };

  const insertLink = ({ title, url }: Link) => {
    setInsertLinkModalVisible(false);
    // The range is the last one that the input has reported. With a start of 4 and a title of 6
    // characters, the cursor ends up at 10.
    const { start, end } = selection.current;
    input.current?.setLink(start, end, title, url);
    // In a browser the new link would stay selected, and the next letter would replace it.
    const endOfLink = start + title.length;
    input.current?.setSelection(endOfLink, endOfLink);
  };

  return (
    <View style={styles.editor}>
      <View role="toolbar" aria-label={label} style={styles.toolbar}>
        {defaultActions.map((action) => {
          // Before the first report no format counts as active. The link button gets no pressed
          // state at all, since it opens a dialog instead of switching a format.
          const isActive = activeStyles?.[action.style].isActive ?? false;
          return (
            <IconButton
              key={action.style}
              icon={action.icon}
              color={isActive ? 'links' : 'primary'}
              accessibilityLabel={t(`accessibility_format_${action.style}`)}
              aria-pressed={action.command && isActive}
              hitSlop={null}
              onPress={() => runAction(action)}
              style={[styles.action, isActive && styles.activeAction]}
            />
          );
        })}
      </View>
      <RichTextInput
        ref={input}
        accessibilityLabel={label}
        // On phones the input takes anything without this wrapper for plain text.
        defaultValue={initial.html && `<html>${initial.html}</html>`}
        onFocus={() => (isTouched.current = true)}
        onChangeHtml={({ nativeEvent }) => changeHtml(nativeEvent.value)}
        onChangeState={({ nativeEvent }) => setActiveStyles(nativeEvent)}
        onChangeSelection={({ nativeEvent }) => (selection.current = nativeEvent)}
        style={inputStyle}
        htmlStyle={htmlStyle}
      />
      {insertLinkModalVisible && (
        <InsertLinkModal onDone={insertLink} onCloseModal={() => setInsertLinkModalVisible(false)} />
      )}
    </View>
  );
};

/**
 * These are read once, when the module loads, and give the input the font of the app's body text.
 */
const { fontFamily, fontSize } = stylesForVariantInCurrentTheme('body', 'Typography');

const inputStyle = {
  height: 200,
  paddingVertical: 12,
  paddingHorizontal: STEP_PADDING_HORIZONTAL,
  color: nativeColor('primary'),
  fontFamily,
  fontSize,
  lineHeight: 26,
};

const htmlStyle = {
  h4: { fontSize: 19, bold: true },
  a: { color: nativeColor('links') },
};

/**
 * The toolbar's 50 and the input's 200 make up the editor's 250, so these heights have to change
 * together.
 */
const styles = StyleSheet.create({
  editor: { height: 250 },
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    height: 50,
    backgroundColor: nativeColor('grey-extra-light'),
  },
  action: { justifyContent: 'center', width: 42, height: 42, borderRadius: 4 },
  activeAction: { backgroundColor: nativeColor('surface') },
});
