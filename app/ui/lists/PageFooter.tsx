import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** Keeps its height while nothing loads, so that the rows above don't jump. */
export const PageFooter = ({ isLoading }: { isLoading: boolean }) => (
  <View style={styles.footer}>
    <ActivityIndicator size="small" color="#222" animating={isLoading} />
  </View>
);

const styles = StyleSheet.create({
  footer: { height: 76, alignItems: 'center', justifyContent: 'center' },
});
