import { getHourStringIn12HourFormat, type TimeOfDay } from '@/core/dates/timesOfDay';
import { translatorFor } from '@/localisation/i18n';

import { Item } from './Item';
import type { PlaceRecord } from './itemRecord';
import { openingHoursAt } from './openingHours';

const hourText = ({ hours, minutes }: TimeOfDay, locale: string) =>
  getHourStringIn12HourFormat(hours, minutes, locale);

/** The opening status is computed from the current time on every access. */
export class Place extends Item<PlaceRecord> {
  private knownHours?: { second: number; hours: ReturnType<typeof openingHoursAt> };

  get isAnEvent() {
    return false as const;
  }

  get eventsIDs(): readonly number[] {
    return this.record.events;
  }

  get hasEvents() {
    return this.eventsIDs.length > 0;
  }

  get openingSchedule() {
    return this.record.opening_schedule;
  }

  /** It includes the part of last night's hours after midnight. It is undefined for an unknown day. */
  get todayOpeningSchedule() {
    return this.hoursNow.today;
  }

  get currentOpenRange() {
    return this.hoursNow.current;
  }

  get nextOpenRange() {
    return this.hoursNow.next;
  }

  get hasOpeningScheduleForToday() {
    return !!this.todayOpeningSchedule;
  }

  get isClosedToday() {
    return this.todayOpeningSchedule?.length === 0;
  }

  get isOpen() {
    return !!this.currentOpenRange;
  }

  get opensLaterToday() {
    return !!this.nextOpenRange;
  }

  getNextClosingHour(locale: string) {
    const { closing } = this.hoursNow;
    return closing && hourText(closing, locale);
  }

  getNextOpeningHour(locale: string) {
    const range = this.nextOpenRange;
    return range && hourText(range.opening, locale);
  }

  /** Returns "open" or "closed", or undefined when today's hours are unknown. */
  getDatesTextShort(locale: string) {
    const { today, current } = this.hoursNow;
    if (!today) return undefined;
    const text = current ? 'general_text_place_open' : 'general_text_place_closed';
    return translatorFor(locale)(text).toLowerCase();
  }

  /** Returns a text like "open, will close at 9:30PM", or undefined when today's hours are unknown. */
  getDatesTextVerbose(locale: string) {
    const t = translatorFor(locale);
    const { today, closing, next } = this.hoursNow;
    if (!today) return undefined;
    if (closing) return t('general_date_open_until', { closing_time: hourText(closing, locale) });
    if (today.length === 0) return t('general_date_closed_today');
    if (next) return t('general_date_closed_will_open', { opening_time: hourText(next.opening, locale) });
    return t('general_text_place_closed').toLowerCase();
  }

  /** The result is cached for a second, because one row reads several getters that need it. */
  private get hoursNow() {
    const second = Math.floor(Date.now() / 1000);
    if (this.knownHours?.second !== second) {
      const hours = openingHoursAt(this.openingSchedule ?? {}, new Date(second * 1000));
      this.knownHours = { second, hours };
    }
    return this.knownHours.hours;
  }
}
