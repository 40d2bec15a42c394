import { type NavigationProp, useNavigation } from '@react-navigation/native';

import type { RouteParams } from '@/screen/routes';
import { Cell } from '@/ui/cells/Cell';
import { CELL_SIZE_MEDIUM } from '@/ui/cells/cellSizes';

import type { AdditionalInformationValues } from '../../saving/AdditionalInformationValues';
import type { SectionTemplate } from '../SectionTemplate';

type Props = {
  sections: readonly SectionTemplate[];
  /** It is called when a section is opened. */
  loadValues: (
    section: SectionTemplate,
  ) => Pick<RouteParams['sectionInformation'], 'additionalInformation' | 'unsavedInformation'>;
  /** `opened` are the values that the editor started from. */
  onChangeAdditionalInformation: (
    values: AdditionalInformationValues,
    section: SectionTemplate,
    opened: AdditionalInformationValues,
  ) => void;
};

/** Each row opens the editor of a section. The rows don't scroll, since the wizard shows them in its own scroll view. */
export const ItemAdditionalInformation = ({ sections, loadValues, onChangeAdditionalInformation }: Props) => {
  const navigation = useNavigation<NavigationProp<RouteParams>>();

  const open = (section: SectionTemplate) => {
    const loaded = loadValues(section);
    navigation.navigate('sectionInformation', {
      title: section.name,
      sectionID: section.id,
      onChangeAdditionalInformation: (values) =>
        onChangeAdditionalInformation(values, section, loaded.additionalInformation),
      ...loaded,
    });
  };

  return sections.map((section) => (
    <Cell
      key={section.id}
      size={CELL_SIZE_MEDIUM}
      touchableStyle="highlight"
      data={{
        id: section.id,
        title: section.name,
        trailingIcon: 'arrow-right-simple',
        onPress: () => open(section),
      }}
    />
  ));
};
