import { node, part, sprite } from '#engine/prefab';
import { faqiupstarcardpool } from '#growth/instruments/draws/faqiupstarcardpool';
import { colour, heading, nightText } from '#ui/blocks';
import { clickContinue } from '#ui/popups/clickcontinue';

export default () =>
  node(
    'faqiupstarcardpool',
    { with: part(faqiupstarcardpool) },
    sprite('', 'effect/rays', { at: [0, 110], size: [700, 700], color: colour.gold, opacity: 150 }),
    sprite('', 'portrait/open-treasure-chest@gold', { at: [0, 120], size: [230, 230] }),
    sprite('', 'ui/title/ribbon', { at: [0, 290], size: [420, 96] }),
    heading('', '抽取升级', { at: [0, 292], fontSize: 46, color: colour.straw }),
    sprite('', 'ui/panel/dark', { at: [0, -80], size: [640, 170] }),
    nightText('txt_lastlv', '', { at: [-170, -50], fontSize: 30, bold: true }),
    sprite('', 'ui/arrow/right', { at: [0, -50], size: [46, 46] }),
    nightText('txt_curlv', '', { at: [170, -50], fontSize: 36, bold: true, color: colour.straw }),
    nightText('', '稀有法器更容易出现了', { at: [0, -116], fontSize: 26 }),
    clickContinue({ at: [0, -220] }),
  );
