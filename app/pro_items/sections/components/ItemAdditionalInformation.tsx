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
  onChangeAdditionalInformation: (values: AdditionalInformationValues, section: SectionTemplate) => unknown;
};

/** Each row opens the editor of a section. The rows don't scroll, since the wizard shows them in its own scroll view. */
export const ItemAdditionalInformation = ({ sections, loadValues, onChangeAdditionalInformation }: Props) => {
  const navigation = useNavigation<NavigationProp<RouteParams>>();

  const open = (section: SectionTemplate) =>
    navigation.navigate('sectionInformation', {
      title: section.name,
      sectionID: section.id,
      onChangeAdditionalInformation: (values) => void onChangeAdditionalInformation(values, section),
      ...loadValues(section),
    });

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
