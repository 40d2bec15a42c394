/*
 * Lists an opening hours editor for each time attribute of a section, in the template's order. The
 * component keeps no state: each edit is reported to the parent, which merges it into the week.
 */
import { Fragment } from 'react';

import { Separator } from '@/ui/cells/Separator';

import { OpeningDayEditor } from '../../attributeEditors/times/OpeningDayEditor';
import type { TimeIntervals } from '../../saving/AdditionalInformationValues';
import { isTimeAttribute } from '../../saving/serializeSection';
import type { SectionTemplate } from '../SectionTemplate';

type Props = {
  section: SectionTemplate;
  openingHours: Record<number, TimeIntervals>;
  /**
   * The argument holds only the changed day, so the receiver must merge it with the others.
   */
  onChangeOpeningHours: (change: Record<number, TimeIntervals>) => void;
};

export const OpeningHoursSectionEditor = ({ section, openingHours, onChangeOpeningHours }: Props) => {
  const days = section.attributes.filter(isTimeAttribute);
  // The next label wraps around: with seven days, index 6 gives 7 % 7 = 0, the first day.
  return days.map(({ id, label }, index) => (
    <Fragment key={id}>
      <OpeningDayEditor
        label={label}
        nextItemLabel={days[(index + 1) % days.length]?.label}
        openingHours={openingHours[id]}
        onChangeOpeningHours={(intervals) => onChangeOpeningHours({ [id]: intervals })}
      />
      <Separator />
    </Fragment>
  ));
};
