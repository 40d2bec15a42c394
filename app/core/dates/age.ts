import { legalAge } from '../edition/appConfig';
import { type DateInput, dayjs } from './dateLocale';

/** Counts completed years. */
export const getAge = (birthDate: DateInput) => dayjs().diff(birthDate, 'year');

export const isLegal = (birthDate: DateInput) => getAge(birthDate) >= legalAge;

/** Returns the latest birth date at which a person is of legal age today. */
export const getMaximumLegalBirthDate = () => dayjs().subtract(legalAge, 'year').toDate();
