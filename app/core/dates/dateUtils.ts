export * from './age';
export * from './dateRanges';
export * from './timesOfDay';
export * from './weekdays';
