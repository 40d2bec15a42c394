import type { LocalizedFields } from '@/localisation/localizedProperties';

import type { AdditionalInformationValues, SectionLayout } from './AdditionalInformationValues';

type ImageFile = { uri: string; fileName: string; type: string };
type ID = number | string;

/** It says which tags or users are selected, in the order in which they were first selected. */
export type Selection<Key> = ReadonlyMap<Key, boolean>;

/** Each editor fills only the fields that it edits, and the server leaves the others as they are. */
export type ItemForm = {
  /** Only a new item has these two. The slugs of its sections are derived from the name, too. */
  name?: string;
  slug?: string;
  translations?: LocalizedFields<'name' | 'description'>;
  selectedCategory?: readonly number[];

  /** No address is sent without a city. */
  selectedCity?: ID;
  selectedDistrict?: ID;
  latitude?: string;
  longitude?: string;
  street?: string;
  addressComplementary?: string;
  postalCode?: string;
  /** This is the venue of a new event. */
  placeID?: number;

  /** These images are added to the gallery. */
  images?: readonly ImageFile[];
  coverImage?: ImageFile;
  /** It makes an image that is already on the server the cover. */
  coverImageId?: ID;
  detached_images?: readonly ID[];

  additionalInformation?: AdditionalInformationValues;
  sectionTemplates?: readonly SectionLayout[];
  /** Section texts are sent in this language. */
  currentLocale?: string;

  tagsIDs?: Selection<number>;
  /** A multipart body can't hold an empty list, so removing all tags needs this flag. */
  cleanTags?: boolean;

  dateInformation?: readonly { startingDate?: Date | null; endingDate?: Date | null }[];
};
