/*
 * Opens the shared item creation form with event mode off, so no place ID is passed.
 */
import { modalEditorOptions } from '../../forms/editorOptions';
import { NewItemContainer } from '../components/NewItemContainer';

export const NewPlace = () => <NewItemContainer isForEvent={false} />;

NewPlace.navigationOptions = modalEditorOptions('new_item_title');
