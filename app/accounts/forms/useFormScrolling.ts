import { useRef } from 'react';
import type { ScrollView } from 'react-native';

/** Lets a form scroll the scroll view around it. */
export const useFormScrolling = () => {
  const scrollviewRef = useRef<ScrollView>(null);
  return {
    scrollviewRef,
    scrollTo: (target: { y: number; animated: boolean }) => scrollviewRef.current?.scrollTo(target),
  };
};
