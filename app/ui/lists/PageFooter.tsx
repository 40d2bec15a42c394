import { StyleSheet, View } from 'react-native';

import { Spinner } from '../loading/Spinner';

/**
 * The footer keeps its height while idle. Otherwise the rows above would jump, and the list would report its end
 * again and repeat a failed request for ever.
 */
export const PageFooter = ({ isLoading }: { isLoading: boolean }) => (
  <View style={styles.footer}>{isLoading && <Spinner color="grey-extra-dark-3" />}</View>
);

const styles = StyleSheet.create({
  footer: { height: 76, alignItems: 'center', justifyContent: 'center' },
});
