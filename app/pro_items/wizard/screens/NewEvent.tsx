/*
 * Opens the shared item creation form in event mode, handing over the place ID from the navigation
 * parameters when there is one.
 */
import { useBaseScreen } from '@/screen/useBaseScreen';

import { modalEditorOptions } from '../../forms/editorOptions';
import { NewItemContainer } from '../components/NewItemContainer';

export const NewEvent = () => {
  const { navigationParams } = useBaseScreen<'newEvent'>();
  return <NewItemContainer isForEvent placeID={navigationParams?.placeID} />;
};

NewEvent.navigationOptions = modalEditorOptions('new_event_title');
