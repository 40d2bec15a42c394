import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { Typography } from '@/ui/text/Typography';

type Props = {
  title: string;
  /** It is shown below the title, so that a closed box still says what is selected in it. */
  summary?: string;
  /** The content is not measured, so this must be its height. */
  boxHeight: number;
  children: ReactNode;
};

export const CollapsibleBox = ({ title, summary, boxHeight, children }: Props) => {
  const [openness] = useState(() => new Animated.Value(0));
  const [isOpen, setIsOpen] = useState(false);
  // Clipped rows could still be reached by keyboard, so they are unmounted once the box has closed.
  const [hasContent, setHasContent] = useState(false);

  const toggle = () => {
    const opens = !isOpen;
    setIsOpen(opens);
    setHasContent(true);
    Animated.timing(openness, { toValue: opens ? 1 : 0, duration: 300, useNativeDriver: false }).start(
      ({ finished }) => finished && setHasContent(opens),
    );
  };

  return (
    <View>
      <Touchable
        aria-expanded={isOpen}
        hitSlop={null}
        activeOpacity={0.6}
        onPress={toggle}
        style={styles.header}
      >
        <View style={styles.texts}>
          <Typography variant="title-3-regular">{title}</Typography>
          {!!summary && (
            <Typography variant="footnote" color="brand" numberOfLines={1}>
              {summary}
            </Typography>
          )}
        </View>
        <Icon icon={isOpen ? 'arrow-up-simple' : 'arrow-down-simple'} size={20} tintColor="primary" />
      </Touchable>
      <Animated.View style={[styles.content, { height: Animated.multiply(openness, boxHeight) }]}>
        {hasContent && children}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 56 },
  texts: { flex: 1 },
  content: { overflow: 'hidden' },
});
