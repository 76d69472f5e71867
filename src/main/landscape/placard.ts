import { placardDrawing } from '#art/lands/placard';
import { addPictures } from '#art/picture';

addPictures(placardDrawing);

/** Path of a picture of a chapter's landscape, for a framed window; `shift` chooses the part. */
export const placard = (chapter: number, shift: number, width: number, height: number): string =>
  `placard/${chapter}-${shift}/${width}x${height}`;
