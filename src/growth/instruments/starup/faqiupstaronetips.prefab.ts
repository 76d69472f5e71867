import { node, part, sprite } from '#engine/prefab';
import { relicMedal } from '#growth/instruments/relicmedal';
import { starStrip } from '#growth/instruments/starstrip';
import { faqiupstaronetips } from '#growth/instruments/starup/faqiupstaronetips';
import { colour, heading, nightText } from '#ui/blocks';
import { clickContinue } from '#ui/popups/clickcontinue';

export default () =>
  node(
    'faqiupstaronetips',
    { with: part(faqiupstaronetips) },
    sprite('', 'effect/rays', { at: [0, 160], size: [760, 760], color: colour.gold, opacity: 170 }),
    sprite('', 'ui/title/ribbon', { at: [0, 400], size: [420, 96] }),
    heading('txt_title', '', { at: [0, 402], fontSize: 46, color: colour.straw }),
    relicMedal('relic_shown', 220, { at: [0, 180] }),
    nightText('txt_name', '', { at: [0, 28], fontSize: 38, bold: true }),
    starStrip('node_star_list', 40, { at: [-176, -40] }),
    sprite('img_arrow', 'ui/arrow/right', { at: [0, -40], size: [46, 46] }),
    starStrip('node_star_cur', 46, { at: [176, -40] }),
    sprite(
      'node_info',
      'ui/panel/dark',
      { at: [0, -96], anchor: [0.5, 1], size: [620, 150] },
      nightText('txt_effect', '', { at: [0, -30], fontSize: 28, bold: true, color: colour.straw }),
      nightText('txt_desc', '', {
        at: [0, -54],
        anchor: [0.5, 1],
        size: [580, 0],
        overflow: 'wrap',
        align: 'center',
        fontSize: 26,
        lineHeight: 36,
      }),
    ),
    clickContinue({}, 'node_continue'),
  );
