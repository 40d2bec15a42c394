import { StyleSheet, View } from 'react-native';

import { Spinner } from '../loading/Spinner';

/** The footer keeps its height while idle, so that the rows above do not jump. */
export const PageFooter = ({ isLoading }: { isLoading: boolean }) => (
  <View style={styles.footer}>{isLoading && <Spinner color="grey-extra-dark-3" />}</View>
);

const styles = StyleSheet.create({
  footer: { height: 76, alignItems: 'center', justifyContent: 'center' },
});
