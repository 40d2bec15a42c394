import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useHardwareBack } from '@/platform/useHardwareBack';

import { type DropDownItem, DropDownRow } from './DropDownRow';

type DropDownHandle = {
  /** This expands or collapses the list, and then calls the callback. */
  toggleDropDown(callback?: () => void): void;
};

type Props = {
  ref?: Ref<DropDownHandle>;
  data?: DropDownItem[];
  /** The selection is controlled: the parent updates it in an entry's `onPress`. */
  selectedIndex: number;
  hide?: boolean;
  /** This style applies to both the header row and the list. */
  style?: StyleProp<ViewStyle>;
  /** The children are rendered below the header, where the open list covers them. */
  children?: ReactNode;
};

const LIST_HEIGHT = 128;
/** The list starts behind the header, so that no gap shows at the header's rounded corners. */
const OVERLAP = 6;

/** The header shows the selected entry, and pressing it slides open the full list. */
export const DropDown = ({ ref, data = [], selectedIndex, hide = false, style, children }: Props) => {
  const [expanded, setExpanded] = useState(false);
  const [headerSize, setHeaderSize] = useState<LayoutRectangle>();
  const header = useRef<View>(null);
  const selectedItem = data[selectedIndex];

  const toggleDropDown = (callback?: () => void) => {
    setExpanded(!expanded);
    callback?.();
  };
  useImperativeHandle(ref, () => ({ toggleDropDown }));

  useHardwareBack(expanded, () => setExpanded(false));

  const choose = (item: DropDownItem) => {
    // The focused row is about to unmount, so the focus moves back to the header.
    header.current?.focus();
    toggleDropDown(item.onPress);
  };

  return (
    <View style={styles.container}>
      {!hide && selectedItem && (
        <DropDownRow
          ref={header}
          data={{ ...selectedItem, onPress: () => toggleDropDown() }}
          isHeaderItem
          isExpanded={expanded}
          style={[styles.header, style]}
          onLayout={({ nativeEvent }) => setHeaderSize(nativeEvent.layout)}
        />
      )}
      {!hide && headerSize && (
        <List
          isOpen={expanded}
          style={[style, { width: headerSize.width, top: headerSize.y + headerSize.height - OVERLAP }]}
        >
          {data.map((item, index) => (
            <DropDownRow key={index} data={{ ...item, onPress: () => choose(item) }} />
          ))}
        </List>
      )}
      {children}
    </View>
  );
};

type ListProps = { isOpen: boolean; style: StyleProp<ViewStyle>; children: ReactNode };

const List = ({ isOpen, style, children }: ListProps) => {
  const [height] = useState(() => new Animated.Value(0));
  const [isCollapsed, setIsCollapsed] = useState(true);
  if (isOpen && isCollapsed) setIsCollapsed(false);

  useEffect(() => {
    const slide = Animated.timing(height, {
      toValue: isOpen ? LIST_HEIGHT : 0,
      duration: 200,
      // The native driver cannot animate layout properties such as height.
      useNativeDriver: false,
    });
    slide.start(({ finished }) => finished && !isOpen && setIsCollapsed(true));
    return () => slide.stop();
  }, [height, isOpen]);

  // A collapsed list is unmounted, so that its rows cannot take keyboard focus.
  if (isCollapsed) return null;
  return (
    <Animated.View style={[styles.list, style, { height, borderWidth: isOpen ? 1 : 0 }]}>
      <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} style={styles.rows}>
        {children}
      </ScrollView>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1 },
  header: { zIndex: 3, elevation: 3 },
  list: {
    position: 'absolute',
    zIndex: 2,
    elevation: 2,
    overflow: 'hidden',
    borderColor: '#c4c4c4',
    boxShadow: '0 4px 8px rgba(0, 0, 0, 0.2)',
    backgroundColor: nativeColor('surface'),
  },
  rows: { marginTop: OVERLAP },
});
