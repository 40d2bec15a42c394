/*
 * Holds all input for a new place or event while StepWizard shows one step of it at a time. Each
 * step gets its values and a setter from here, so nothing is lost when the user moves back and
 * forth. The chosen categories decide which section templates and tags the later steps offer. From
 * the same state the form for useItemCreation is built on each render, and its submit runs from
 * the last step.
 */
import { useReducer, useState } from 'react';

import { defaultLanguage } from '@/core/edition/appConfig';
import { Separator } from '@/ui/cells/Separator';

import { addressFormReducer } from '../../address/addressFormReducer';
import { EMPTY_ADDRESS, isAddressValid } from '../../address/AddressFormValues';
import { ItemAddressInformation } from '../../address/components/ItemAddressInformation';
import { CategorySelectorContainer } from '../../basics/components/CategorySelectorContainer';
import { type BasicInformation, ItemBasicInformation } from '../../basics/components/ItemBasicInformation';
import { DateRangeList } from '../../dates/components/DateRangeList';
import { areDateRangesValid, type EventDateRange, newDateRange } from '../../dates/EventDateRange';
import { ItemPhotosSelection } from '../../photos/components/ItemPhotosSelection';
import { arePhotosReady, NO_PHOTOS, type PhotoSelection, photosForm } from '../../photos/PhotoSelection';
import type { AdditionalInformationValues } from '../../saving/AdditionalInformationValues';
import type { Selection } from '../../saving/ItemForm';
import { ItemAdditionalInformation } from '../../sections/components/ItemAdditionalInformation';
import { useSectionTemplates } from '../../sections/useSectionTemplates';
import { TagsSelectorContainer } from '../../tags/components/TagsSelectorContainer';
import { useTagSections } from '../../tags/useTagSections';
import { useItemCreation } from '../useItemCreation';
import { type Step, StepWizard } from './StepWizard';

type Props = {
  isForEvent: boolean;
  /** An event at an own place takes that place's address. */
  placeID?: number;
};

/** Collects a new item step by step, and sends it in one request. */
export const NewItemContainer = ({ isForEvent, placeID }: Props) => {
  // hasErrors starts as true, so the first step cannot be left before its fields have reported
  // valid input.
  const [basics, setBasics] = useState<BasicInformation>({ name: '', description: '', hasErrors: true });
  const [categoryIDs, setCategoryIDs] = useState<readonly number[]>([]);
  // The initialiser function makes newDateRange run for the first render only; the list starts
  // with one range to fill in.
  const [dates, setDates] = useState<readonly EventDateRange[]>(() => [newDateRange()]);
  const [address, sendToAddress] = useReducer(addressFormReducer, EMPTY_ADDRESS);
  const [photos, setPhotos] = useState<PhotoSelection>(NO_PHOTOS);
  const [additionalInformation, setAdditionalInformation] = useState<AdditionalInformationValues>({});
  // Follows the categories, so a change in an earlier step also changes the sections offered later
  // and sent with the form.
  const sectionTemplates = useSectionTemplates(categoryIDs);
  const [tagsIDs, setTagsIDs] = useState<Selection<number>>(() => new Map());
  // The tags that are on offer for the current categories. tagsIDs itself is not pruned, so
  // ticking a category again brings its chosen tags back. With 3 and 8 chosen and only 3 and 5 on
  // offer, the form gets just 3.
  const offeredTags = useTagSections(categoryIDs).flatMap(({ tags }) => tags.map(({ id }) => Number(id)));
  const { name, description } = basics;
  const hasCategory = categoryIDs.length > 0;

  // Only a name, a description or a category counts as input; dates, an address or photos alone do
  // not. Photos that are not ready spread as false, which adds no keys to the form.
  const { submit, isSubmitting } = useItemCreation({
    isForEvent,
    hasInput: name !== '' || description !== '' || hasCategory,
    form: {
      name,
      translations: { [defaultLanguage]: { name, description } },
      selectedCategory: categoryIDs,
      ...address,
      placeID,
      ...(arePhotosReady(photos) && photosForm(photos, NO_PHOTOS)),
      additionalInformation,
      sectionTemplates,
      // A tag of a category that was unticked afterwards is shown nowhere, so it could never be removed.
      tagsIDs: new Map([...tagsIDs].filter(([id]) => offeredTags.includes(id))),
      dateInformation: dates,
    },
  });

  const basicsForm = (
    <ItemBasicInformation
      basicInformation={basics}
      onChangeBasicInformation={setBasics}
      isForEvent={isForEvent}
    />
  );
  // Made once for both kinds: an event shows it within the first step, a place in a step of its
  // own.
  const categorySelector = (
    <CategorySelectorContainer selectedID={categoryIDs} onChange={setCategoryIDs} isForEvent={isForEvent} />
  );

  // An event also needs a category to complete this step, since its second step is taken by the
  // dates. A place needs only valid basics here.
  const basicInformationStep: Step = isForEvent
    ? {
        titleKey: 'new_event_first_step_title',
        descriptionKey: 'new_event_first_step_description',
        content: (
          <>
            {categorySelector}
            {basicsForm}
          </>
        ),
        isComplete: !basics.hasErrors && hasCategory,
      }
    : {
        titleKey: 'new_item_title',
        descriptionKey: 'new_item_first_step_title',
        content: basicsForm,
        isComplete: !basics.hasErrors,
      };

  const categoryStep: Step = {
    titleKey: 'new_item_category_selection_title',
    descriptionKey: 'new_item_category_selection_description',
    content: categorySelector,
    isComplete: hasCategory,
  };

  const datesStep: Step = {
    titleKey: 'new_item_date_selection_title',
    descriptionKey: 'new_item_date_selection_description',
    content: <DateRangeList ranges={dates} onChange={setDates} />,
    isComplete: areDateRangesValid(dates),
  };

  // Gives keys such as new_item_address_information_event_title for an event and
  // new_item_address_information_title for a place.
  const infix = isForEvent ? '_event' : '';
  const addressStep: Step = {
    titleKey: `new_item_address_information${infix}_title`,
    descriptionKey: `new_item_address_information${infix}_description`,
    content: <ItemAddressInformation addressInfo={address} onEvent={sendToAddress} />,
    isComplete: isAddressValid(address),
  };

  // Blocks "Next" until the photos are ready, which is also the condition for adding them to the
  // form.
  const photosStep: Step = {
    titleKey: `new_item_add_photos${infix}_title`,
    descriptionKey: `new_item_add_photos${infix}_description`,
    content: <ItemPhotosSelection photos={photos} onChange={setPhotos} />,
    isComplete: arePhotosReady(photos),
  };

  // Has no isComplete, so it can be skipped. loadValues returns what was collected so far, which
  // restores the fields after a step back. New values are merged over the old ones by key, so a
  // change that carries only some keys keeps the rest.
  const additionalInformationStep: Step = {
    titleKey: 'new_item_add_additional_information_title',
    descriptionKey: `new_${isForEvent ? 'event' : 'item'}_add_additional_information_description`,
    content: (
      <>
        <Separator height={8} />
        <ItemAdditionalInformation
          sections={sectionTemplates}
          loadValues={() => ({ additionalInformation })}
          onChangeAdditionalInformation={(values) =>
            setAdditionalInformation((old) => ({ ...old, ...values }))
          }
        />
      </>
    ),
  };

  // Tags are optional too, so submitting is possible without any.
  const tagsStep: Step = {
    titleKey: 'new_item_choose_tags',
    content: (
      <TagsSelectorContainer
        selectedCategory={categoryIDs}
        selectedTags={tagsIDs}
        onChangeTags={setTagsIDs}
      />
    ),
  };

  // StepWizard finds the active step by its index here, so the list should not change length while
  // the wizard is open. There are six steps, or five with a placeID, where the address step is
  // dropped.
  const steps = [
    basicInformationStep,
    isForEvent ? datesStep : categoryStep,
    ...(placeID ? [] : [addressStep]),
    photosStep,
    additionalInformationStep,
    tagsStep,
  ];

  return <StepWizard steps={steps} isSubmitting={isSubmitting} onSubmit={submit} />;
};
