import { useReducer } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { editorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { getCreatedItemAddress } from '../../myItems/createdItemsSelectors';
import type { MyItemsState } from '../../myItems/myItemsReducers';
import { addressFormReducer } from '../addressFormReducer';
import { type AddressFormValues, areAddressesEqual, isAddressValid } from '../AddressFormValues';
import { ItemAddressInformation } from '../components/ItemAddressInformation';

export const EditAddress = () => {
  const { itemID, isAnEvent } = useBaseScreen<'editAddress'>().navigationParams;
  const saved = useSelector((state: MyItemsState) => getCreatedItemAddress(state, { itemID }));
  return saved && <Editor itemID={itemID} saved={saved} isAnEvent={isAnEvent} />;
};

EditAddress.navigationOptions = editorOptions('new_item_address_information_title');

type EditorProps = { itemID: number; isAnEvent: boolean; saved: AddressFormValues };

const Editor = ({ itemID, isAnEvent, saved }: EditorProps) => {
  const [address, send] = useReducer(addressFormReducer, saved);

  useItemEditor({
    itemID,
    isAnEvent,
    form: address,
    hasChanges: !areAddressesEqual(address, saved),
    isValid: isAddressValid(address),
  });

  return (
    <FormScreen>
      <ItemAddressInformation addressInfo={address} onEvent={send} />
    </FormScreen>
  );
};
