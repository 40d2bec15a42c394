import { dayjs } from '@/core/dates/dateLocale';
import { serializeImage, serializeObjectAsFormData } from '@/core/serialization/serializationHelpers';
import type { User } from '@/core/user/User';
import type { PickedImage } from '@/platform/mediaPicker';
import type { FormModel } from '@/ui/forms/validators';

/** The server keeps whatever is undefined here. */
export type AccountEdit = {
  firstName: string;
  lastName: string;
  birthDate?: Date;
  username?: string;
  email?: string;
  phone?: string;
  avatar?: Pick<PickedImage, 'uri' | 'fileName' | 'type'>;
  cityID?: number | string;
};

/** An unchanged username, address or phone is left out, since the server would find it taken by this very account. */
export const editFromForm = (form: FormModel, user: User): AccountEdit => {
  const ifChanged = (field: 'username' | 'email' | 'phone') =>
    form[field] === user[field] ? undefined : String(form[field]);
  return {
    firstName: String(form.firstName),
    lastName: String(form.lastName),
    birthDate: form.birthDate instanceof Date ? form.birthDate : undefined,
    username: ifChanged('username'),
    email: ifChanged('email'),
    phone: ifChanged('phone'),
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
