/*
 * Lets the user edit the address of an item that is already saved. The edits are kept apart from
 * the saved address and merged with it, so a newer version from the store or the server does not
 * wipe them out. Events of the form pass through the reducer, and the item editor learns what to
 * save, whether anything has changed and whether it is valid.
 */
import { useCallback } from 'react';

import { useEdits } from '@/core/react/useEdits';
import { useSelector } from '@/core/store/useSelector';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { editorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { getCreatedItemAddress } from '../../myItems/createdItemsSelectors';
import type { MyItemsState } from '../../myItems/myItemsReducers';
import { type AddressFormEvent, addressFormReducer } from '../addressFormReducer';
import {
  type AddressFormValues,
  addressFormValuesOf,
  areAddressesEqual,
  isAddressValid,
  mergeAddresses,
} from '../AddressFormValues';
import { ItemAddressInformation } from '../components/ItemAddressInformation';

export const EditAddress = () => {
  const { itemID, isAnEvent } = useBaseScreen<'editAddress'>().navigationParams;
  // The editor is mounted only once there is an address, because its edits need one to start from.
  const saved = useSelector((state: MyItemsState) => getCreatedItemAddress(state, { itemID }));
  return saved && <Editor itemID={itemID} saved={saved} isAnEvent={isAnEvent} />;
};

EditAddress.navigationOptions = editorOptions('new_item_address_information_title');

type EditorProps = { itemID: number; isAnEvent: boolean; saved: AddressFormValues };

const Editor = ({ itemID, isAnEvent, saved }: EditorProps) => {
  const { values: address, setValues, over } = useEdits(saved, mergeAddresses);
  // The updater receives the current values, so send needs none from the render and keeps its
  // identity. The lookup effect and the timer of the form would start again with a new one.
  const send = useCallback(
    (event: AddressFormEvent) => setValues((values) => addressFormReducer(values, event)),
    [setValues],
  );

  useItemEditor({
    itemID,
    isAnEvent,
    // The edits are laid over the latest address handed in here, not over the one the user began
    // with, so fields changed elsewhere in the meantime are kept.
    form: (latest) => over(addressFormValuesOf(latest.address)),
    hasChanges: !areAddressesEqual(over(saved), saved),
    isValid: isAddressValid(address),
  });

  return (
    <FormScreen>
      <ItemAddressInformation addressInfo={address} onEvent={send} />
    </FormScreen>
  );
};
