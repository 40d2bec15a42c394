/**
 * All times in a form lie on one day and have no seconds, so comparing the dates compares hours and minutes. The day
 * is fixed, because a daylight saving change may skip an hour today.
 */
export const timeOfDay = (hours: number, minutes: number) => new Date(2000, 0, 1, hours % 24, minutes);

export const timeOfDate = (date: Date) => timeOfDay(date.getHours(), date.getMinutes());
