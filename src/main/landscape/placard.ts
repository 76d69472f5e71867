import { placardDrawing } from '#art/lands/placard';
import { addPictures } from '#art/picture';

addPictures(placardDrawing);

/** The picture of a framed window into a chapter's place; `shift` chooses what of it is seen. */
export const placard = (chapter: number, shift: number, width: number, height: number): string =>
  `placard/${chapter}-${shift}/${width}x${height}`;
