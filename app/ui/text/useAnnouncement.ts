import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has a phone's screen reader read out a text when it appears or changes. Browsers do so by themselves for the role
 * "alert", which the text needs as well.
 */
export const useAnnouncement = (text?: string) =>
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
