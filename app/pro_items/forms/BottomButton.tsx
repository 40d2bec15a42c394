import { StyleSheet, View } from 'react-native';

import { Button } from '@/ui/buttons/Button';

type Props = { text: string; onPress: () => void; disabled?: boolean; loading?: boolean };

/** This is the main action of a screen, below its list or form. */
export const BottomButton = (props: Props) => (
  <View style={styles.buttonContainer}>
    <Button {...props} surfaceColor="buttonPrimary" color="onPrimary" />
  </View>
);

const styles = StyleSheet.create({
  buttonContainer: { paddingVertical: 24, paddingHorizontal: 34 },
});
