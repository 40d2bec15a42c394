/*
 * Guards against two tables that declare the same action type, which the compiler accepts because
 * createTypes checks each table by itself.
 */
import { actionTypes } from './actionTypes';
import { CheckInActionTypes } from './CheckInActionTypes';
import { FanWallActionTypes } from './FanWallActionTypes';
import { MatchingActionTypes } from './MatchingActionTypes';
import { ProItemsActionTypes } from './ProItemsActionTypes';
import { PronosticsActionTypes } from './PronosticsActionTypes';
import { UserProfileActionTypes } from './UserProfileActionTypes';

test('declares each action type in one table only', () => {
  const types = [
    actionTypes,
    CheckInActionTypes,
    FanWallActionTypes,
    MatchingActionTypes,
    ProItemsActionTypes,
    PronosticsActionTypes,
    UserProfileActionTypes,
  ].flatMap((table) => Object.values(table));
  // Keeps each repeated occurrence, so a failure names the duplicates: of A, B, A the last A
  // remains.
  expect(types.filter((type, index) => types.indexOf(type) !== index)).toEqual([]);
});
