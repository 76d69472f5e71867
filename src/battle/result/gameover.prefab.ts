import { weatherPlan } from '#art/bodies/weather';
import { counselRow } from '#battle/result/counsel';
import { expBar } from '#battle/result/expbar';
import { gameover } from '#battle/result/gameover';
import { row } from '#engine/build';
import type { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { Skeleton } from '#engine/skeleton/skeleton';
import { SkeletonData } from '#engine/skeleton/skeletondata';
import { adButton } from '#main/adverts/adbutton';
import { land } from '#main/landscape/landscape';
import { hero } from '#main/rolemodel/rolemodel';
import { colour, goldButton, jadeButton, paperText, paperTitle, sheet } from '#ui/blocks';
import { goodsGrid, goodsHeight } from '#ui/lists/goodslist';
import { clickContinue } from '#ui/popups/clickcontinue';

const PETALS = [0xffe29a, 0xffb27a, 0xff9fc0, 0x7fe3cb, 0x9bdcff, 0xff7a66];

/** Petals that fall and lanterns that rise. */
const feast = new SkeletonData(
  'feast',
  weatherPlan([
    {
      ...{ picture: 'effect/petal', count: 30, life: 6, scale: [0.5, 0.95], tints: PETALS },
      ...{ at: [40, 660], reach: [400, 60], way: [-90, -720], sway: 40, spin: 320 },
    },
    {
      ...{ picture: 'effect/lantern', count: 7, life: 14, scale: [0.6, 1.3], tints: [0xffffff] },
      ...{ at: [0, 90], reach: [380, 60], way: [60, 620], sway: 26 },
    },
  ]),
);

const sign = (x: number, angle: number) =>
  node(
    '',
    { at: [x, 490], angle },
    label('', '', { at: [0, -7], family: 'title', fontSize: 148, lineHeight: 148 }),
    label('', '', { family: 'title', fontSize: 148, lineHeight: 148 }),
  );

const fact = (x: number) =>
  sheet(
    '',
    [306, 66],
    { at: [x, -22] },
    sprite('img_fact', '', { at: [-126, 0], size: [40, 40] }),
    paperText('text_fact', '', { at: [-98, 0], anchor: [0, 0.5] }),
    paperText('text_value', '', { at: [136, 0], anchor: [1, 0.5], fontSize: 30, bold: true }),
  );

/** `others` stand beside the hero. */
export const resultPopup = (name: string, component: Component, ...others: Node[]): Node =>
  node(
    name,
    { with: component },
    land('land_place', { at: [0, 116] }, node('distant'), node('figures')),
    sprite('', 'ui/mask/white', { size: [1400, 2000], color: colour.night, opacity: 120 }),
    node(
      'node_feast',
      {},
      sprite('', 'effect/rays', { at: [0, 310], size: [1300, 1300], color: 0xffd76a, opacity: 150 }),
      sprite('', 'effect/glow', { at: [0, 310], size: [780, 780], color: 0xffc860, opacity: 170 }),
      node('node_petals', { with: part(Skeleton, { data: feast }) }),
    ),
    node('node_signs', {}, sign(-208, 5), sign(208, -5)),
    node(
      'node_foe',
      { at: [190, 154], scale: 1.1 },
      node(
        'node_stars',
        { at: [-20, 150] },
        ...[-50, 0, 50].map((x) =>
          sprite('', 'ui/star/7', { at: [x, 44 - Math.abs(x) / 3], size: [40, 40], angle: -x / 2 }),
        ),
      ),
    ),
    hero('node_hero', { at: [0, 146], scale: 0.82 }),
    ...others,
    sprite(
      'node_left',
      'ui/pill/dark',
      { at: [0, 388], size: [320, 50] },
      label('text_left', '', { fontSize: 26, bold: true, color: colour.cream }),
    ),
    sprite('', 'ui/panel/large', { at: [0, -162], size: [712, 540] }),
    sprite(
      '',
      'ui/title/ribbon',
      { at: [0, 100], size: [430, 84] },
      label('text_map', '', { size: [320, 44], bold: true, fontSize: 29, color: colour.cream }),
    ),
    expBar('exp_player', { at: [0, 36] }),
    node('node_facts', {}, fact(-157), fact(157)),
    paperTitle('', '结算奖励', { at: [0, -86] }),
    paperText('text_wait', '奖励结算中…', { at: [0, -220], fontSize: 26 }),
    goodsGrid('lv_cell', { at: [0, -256], size: [640, goodsHeight(2)] }),
    counselRow('counsel_growth', { at: [0, -342] }),
    row(
      '',
      { at: [0, -492], size: [0, 108], spacingX: 12 },
      jadeButton('btn_statistical', '伤害统计', { width: 224 }),
      adButton('ad_double', 0, { width: 224 }),
      goldButton('btn_next', '', { width: 224 }),
    ),
    clickContinue({ at: [0, -580] }),
  );

export default () => resultPopup('gameover', part(gameover));
