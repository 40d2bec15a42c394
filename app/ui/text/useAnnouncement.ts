import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Has a phone's screen reader read out a text when it appears or changes. Browsers do so by themselves for the role
 * "alert", which the text needs as well.
 */
export const useAnnouncement = (text?: string) =>
  useEffect(() => {
    // React Native Web has no such function, whatever its type says.
    if (!text || Platform.OS === 'web') return;
    // Several texts can appear at once, such as a form's errors, and would cut each other off on iOS.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
