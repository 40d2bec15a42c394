import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { columns, columnSize, containerStyles, navBarHeight } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';
import { keyboard } from '@/platform/keyboard';

import type { AnimatedComponent } from '../animation/useAnimations';
import { useOwnCoordinator } from '../animation/useOwnCoordinator';
import { Typography } from '../text/Typography';
import { CenteredColumn } from './CenteredColumn';
import { NavBar } from './NavBar';
import { Spacer } from './Spacer';

type Props = {
  ref?: Ref<AnimatedComponent>;
  title: string;
  navBarTitle?: string;
  navBarButtonType?: 'back' | 'close';
  /** When this is omitted, the bar's button calls `navigation.goBack()`. */
  onBackPress?: () => void;
  navigation?: { goBack(): void };
  /** Both widths are in grid columns out of 12. */
  titleColumns?: number;
  contentColumns?: number;
  scrollviewRef?: Ref<ScrollView>;
  hideKeyboardOnBackgroundTap?: boolean;
  marginBottom?: number;
  /** What stands below the layout then keeps clear of the home indicator itself. */
  isAboveFooter?: boolean;
  children?: ReactNode;
};

/** The account forms share this layout. Its title and back button are invisible until `animateIn()` is called. */
export const AuthLayout = ({
  ref,
  title,
  navBarTitle,
  navBarButtonType,
  onBackPress,
  navigation,
  titleColumns = columns,
  contentColumns = columns,
  scrollviewRef,
  hideKeyboardOnBackgroundTap = false,
  marginBottom = 48,
  isAboveFooter = false,
  children,
}: Props) => {
  const addComponent = useOwnCoordinator(ref);
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View
      // The responder only gets taps that no child handles.
      onStartShouldSetResponder={({ target }) => hideKeyboardOnBackgroundTap && !keyboard.isTextField(target)}
      onResponderRelease={() => keyboard.dismiss()}
      style={[containerStyles, { paddingTop: top, paddingBottom: isAboveFooter ? 0 : bottom }]}
    >
      <NavBar
        ref={addComponent}
        buttonType={navBarButtonType}
        title={navBarTitle}
        contentColor="onPrimary"
        backgroundColor="brand"
        onBackPress={onBackPress ?? (() => navigation?.goBack())}
      />
      <ScrollView
        ref={scrollviewRef}
        showsVerticalScrollIndicator={false}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.atLeastFull}
      >
        <View style={[styles.content, styles.atLeastFull]}>
          <CenteredColumn
            size={columnSize}
            sm={titleColumns}
            md={titleColumns}
            lg={titleColumns}
            style={styles.titleBand}
          >
            <Spacer size="base" />
            <Typography
              ref={addComponent}
              variant="large-title"
              color="onPrimary"
              role="heading"
              animationOrder={5}
            >
              {title}
            </Typography>
          </CenteredColumn>
          <CenteredColumn
            size={columnSize}
            sm={contentColumns}
            md={contentColumns}
            lg={contentColumns}
            style={[styles.form, { marginBottom }]}
          >
            {children}
          </CenteredColumn>
        </View>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  /** A short form stretches to the full height, and a long one scrolls. */
  atLeastFull: { flexGrow: 1 },
  content: { marginTop: navBarHeight },
  titleBand: { paddingBottom: 12, backgroundColor: nativeColor('brand') },
  form: { flexGrow: 1 },
});
