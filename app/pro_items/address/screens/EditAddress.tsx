import { useReducer } from 'react';
import { useSelector } from 'react-redux';

import type { ItemRecord } from '@/catalogue/items/itemRecord';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { editorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { getCreatedItemRecord } from '../../myItems/createdItemsSelectors';
import type { MyItemsState } from '../../myItems/myItemsReducers';
import { addressFormReducer } from '../addressFormReducer';
import { addressFormValuesOf, areAddressesEqual, isAddressValid } from '../AddressFormValues';
import { ItemAddressInformation } from '../components/ItemAddressInformation';

export const EditAddress = () => {
  const { itemID, isAnEvent } = useBaseScreen<'editAddress'>().navigationParams;
  const record = useSelector((state: MyItemsState) => getCreatedItemRecord(state, { itemID }));
  return record && <Editor record={record} isAnEvent={isAnEvent} />;
};

EditAddress.navigationOptions = editorOptions('new_item_address_information_title');

const Editor = ({ record, isAnEvent }: { record: ItemRecord; isAnEvent: boolean }) => {
  const saved = addressFormValuesOf(record.address);
  const [address, send] = useReducer(addressFormReducer, saved);

  useItemEditor({
    itemID: record.id,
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
