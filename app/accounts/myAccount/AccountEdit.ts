import { isDeepEqual } from '@/core/collections/isDeepEqual';
import { dayjs } from '@/core/dates/dateLocale';
import { serializeImage, serializeObjectAsFormData } from '@/core/serialization/serializationHelpers';
import type { User } from '@/core/user/User';
import type { PickedImage } from '@/platform/mediaPicker';
import type { PlaceID } from '@/ui/forms/pickers/useSelectorOptions';

/** The server keeps whatever is undefined here. */
export type AccountEdit = {
  firstName?: string;
  lastName?: string;
  birthDate?: Date;
  username?: string;
  email?: string;
  phone?: string;
  avatar?: Pick<PickedImage, 'uri' | 'fileName' | 'type'>;
  cityID?: number | string;
};

/** The country is that of the city, so the two change together. */
type Home = { country?: PlaceID; city?: PlaceID };

/** An empty field holds an empty text. */
export const accountValuesOf = (user: User) => ({
  firstName: user.firstName,
  lastName: user.lastName,
  email: user.email,
  username: user.username ?? '',
  phone: user.phone ?? '',
  birthDate: user.birthDate ?? '',
  home: { country: user.country?.alpha2, city: user.city?.id } as Home,
});

export type AccountValues = ReturnType<typeof accountValuesOf>;

/** Leaves out what is unchanged, which another device may have changed since. */
export const editFromValues = (values: AccountValues, saved: AccountValues): AccountEdit => {
  const ifChanged = <Field extends keyof AccountValues>(field: Field) =>
    isDeepEqual(values[field], saved[field]) ? undefined : values[field];
  const birthDate = ifChanged('birthDate');
  return {
    firstName: ifChanged('firstName'),
    lastName: ifChanged('lastName'),
    birthDate: birthDate instanceof Date ? birthDate : undefined,
    username: ifChanged('username'),
    email: ifChanged('email'),
    phone: ifChanged('phone'),
    cityID: ifChanged('home')?.city,
  };
};

export const serializeAccountEdit = (edit: AccountEdit) =>
  serializeObjectAsFormData({
    first_name: edit.firstName,
    last_name: edit.lastName,
    username: edit.username || undefined,
    email: edit.email || undefined,
    // An empty phone number clears the stored one.
    phone: edit.phone,
    birth_date: edit.birthDate && dayjs(edit.birthDate).format('DD-MM-YYYY'),
    avatar: edit.avatar && serializeImage(edit.avatar),
    city_id: edit.cityID,
  });
