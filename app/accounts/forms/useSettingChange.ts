import type { ActionResult } from '@/core/store/actions';
import { useActionCreators } from '@/screen/useActionCreators';

/** A setting that can't be saved moves back. The returned function follows such a change, and says why it failed. */
export const useSettingChange = () => {
  const { showFailure } = useActionCreators();

  return async (change: Promise<ActionResult>) => {
    const { error, stale, payload } = await change;
    // Offline, too: whoever has left the screen would take for private what is public once the network returns.
    if (error && !stale) showFailure(payload, 'setting_not_saved', 'setting_not_saved');
  };
};
