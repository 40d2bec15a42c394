type Slugged = { slug: string };

const RANDOM_SUFFIX = /_[a-z\d]{1,4}$/;

const sectionMatchesTemplate = ({ slug }: Slugged, template: Slugged) =>
  slug === template.slug || `_${slug.replace(RANDOM_SUFFIX, '')}`.endsWith(`_${template.slug}`);

/** The longest slug wins, so that a section of "kids_menu" is not taken for one of "menu". */
const templateOf = (section: Slugged, templates: readonly Slugged[]) =>
  templates
    .filter((template) => sectionMatchesTemplate(section, template))
    .sort((a, b) => b.slug.length - a.slug.length)[0];

/**
 * Only its slug ties a stored section to a template. That slug begins with the item's name, so every section of
 * "Le Menu" contains "menu": containing the template's slug counts only for a section that no template claims.
 */
export const findStoredSection = <Section extends Slugged>(
  sections: readonly Section[],
  template: Slugged,
  allTemplates: readonly Slugged[],
) =>
  sections.find((section) => templateOf(section, allTemplates)?.slug === template.slug) ??
  sections.find((section) => section.slug.includes(template.slug) && !templateOf(section, allTemplates));
