/*
 * Lets the owner of an item add, replace and delete its sections. Each handler gets its item
 * through ownItem, and readSection turns the sent body into the served form for the first two. The
 * stored sections array isn't altered: each change builds a new array and hands it to changeItem.
 */
import { allItems, changeItem, findItem } from '../catalogue/items';
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { numberOf } from './nestedFields';
import { nextSectionID } from './nextSectionID';
import { ownItem } from './ownItem';
import { readSection } from './readSection';

/**
 * The id from the path is compared as text, so "07" doesn't find section 7.
 */
const ownSection = (c: Context, sectionID: string) => {
  const isWanted = ({ id }: { id: number }) => String(id) === sectionID;
  const item = ownItem(
    c,
    allItems(c.var.world).find(({ sections }) => sections.some(isWanted)),
  );
  const section = item.sections.find(isWanted);
  if (!section) throw notFound();
  return { item, section };
};

export const sectionRoutes = router()
  .post('/core/data/content/sections', async (c) => {
    const { world } = c.var;
    const body = await readBody(c);
    // The type arrives in the singular, whereas findItem takes the plural: "place" becomes
    // "places".
    const type = `${textField(body, 'sectionable_type')}s`;
    const item = ownItem(c, findItem(world, type, numberOf(body.sectionable_id)));
    const slug = textField(body, 'slug');
    const section = readSection(body, item.id, { id: nextSectionID(world), slug });
    changeItem(world, item, { sections: [...item.sections, section] });
    return c.json({ data: section });
  })
  .put('/core/data/content/sections/:id', async (c) => {
    const body = await readBody(c);
    // The section is looked up after the body has been awaited, so no other request can run
    // between this lookup and changeItem.
    const { item, section } = ownSection(c, c.req.param('id'));
    // The stored section supplies the id and the slug, which an update can't change, and the
    // former texts, from which an unchanged text keeps its other languages.
    const updated = readSection(body, item.id, section);
    changeItem(c.var.world, item, {
      sections: item.sections.map((one) => (one === section ? updated : one)),
    });
    return c.json({ data: updated });
  })
  .delete('/core/data/content/sections/:id', (c) => {
    const { item, section } = ownSection(c, c.req.param('id'));
    changeItem(c.var.world, item, { sections: item.sections.filter((one) => one !== section) });
    return c.json({ data: {} });
  });
