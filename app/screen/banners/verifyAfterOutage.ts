import type { ActionResult, Thunk } from '@/core/store/actions';
import { readAfterOutage } from '@/core/store/readAfterOutage';

import { withdrawError } from './infoMessageActions';

/** Works like `readAfterOutage`, and takes the banner of the failure away when the write `hasArrived` after all. */
export const verifyAfterOutage =
  (write: ActionResult, read: () => Promise<ActionResult>, hasArrived: () => boolean): Thunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      readAfterOutage(write, async () => {
        const reading = await read();
        if (hasArrived()) dispatch(withdrawError(write.payload));
        return reading;
      }),
    );
