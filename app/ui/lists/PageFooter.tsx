import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** The footer keeps its height while idle, so that the rows above do not jump. */
export const PageFooter = ({ isLoading }: { isLoading: boolean }) => (
  <View style={styles.footer}>
    <ActivityIndicator size="small" color="#222" animating={isLoading} />
  </View>
);

const styles = StyleSheet.create({
  footer: { height: 76, alignItems: 'center', justifyContent: 'center' },
});
