import { legalAge } from '../edition/appConfig';
import { type DateInput, dayjs } from './dateLocale';

/** In completed years. */
export const getAge = (birthDate: DateInput) => dayjs().diff(birthDate, 'year');

export const isLegal = (birthDate: DateInput) => getAge(birthDate) >= legalAge;

/** The latest birth date of somebody who is of age. */
export const getMaximumLegalBirthDate = () => dayjs().subtract(legalAge, 'year').toDate();
