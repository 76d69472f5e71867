// Films battle skills amid a crowd, a row each: node tools/skills.mjs out.png 1:6 24:3:4 3001:1 [--frames 6] [--gap 9] [--crop 600]
// A skill is its family, level and form, or the number of a martial art and its level; the gap is in steps of the battle.
import { parseArgs } from 'node:util';
import { serve, startBrowser } from './page.mjs';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    frames: { type: 'string', default: '6' },
    gap: { type: 'string', default: '9' },
    crop: { type: 'string', default: '600' },
  },
});
const [out = 'shots/skills.png', ...skills] = positionals;
const [frames, gap, crop] = [values.frames, values.gap, values.crop].map(Number);

/** Goes into the first stage and lets foes gather; from then on the battle takes its steps only when it is told to. */
async function enter() {
  const load = (path) => import(/* @vite-ignore */ `/src/${path}.ts`);
  const [{ gathermanager }, { battlepicture }, { clientdb }] = await Promise.all(
    ['battle/entry/gathermanager', 'battle/scene/battlepicture', 'data/tables/clientdb'].map(load),
  );
  const { draw } = battlepicture.prototype;
  let passed = 0;
  battlepicture.prototype.draw = function () {
    draw.call(this, passed, passed);
    passed = 0;
  };
  await gathermanager.instance.onGatherStart({ battleType: 1, mapId: 1, seed: 1 });
  const { battle } = gathermanager.instance;
  const frame = () => new Promise((done) => requestAnimationFrame(done));
  while (!battle.rolesystem.getMyRole()) await frame();
  battle.player = { pick: (done) => done(), revive: (done) => done(true), over() {} };
  battle.frame = () => {};
  const hero = battle.rolesystem.getMyRole();
  const endless = (one) => {
    one.attrPart.baseAttr.ATTR_1 = one.attrPart.curHp = 1e9;
  };
  endless(hero);
  hero.skillPart.clear();
  for (let i = 0; i < 60 * 24; i++) battle.step();

  window.film = {
    begin([number, level, form = 1]) {
      hero.skillPart.clear();
      for (const one of battle.bulletsystem.bulletList) battle.bulletsystem.removeBullet(one);
      hero.angle = 30;
      battle.enemysystem.enemyList.forEach((foe, i) => {
        endless(foe);
        foe.aiParts = [];
        foe.buffPart.clear(true);
        const way = 110 + 46 * Math.sqrt(i);
        foe.x = hero.x + way * Math.cos(2.4 * i);
        foe.y = hero.y + way * Math.sin(2.4 * i);
      });
      const skill = number > 3000 ? number : 1000 + 10 * number + form;
      hero.skillPart.addSkill(clientdb.instance.getSkillCfg(skill, level));
      // Emitters wait for 0.3 s.
      if (number < 3000) for (let i = 0; i < 18; i++) battle.step();
    },
    async pass(steps) {
      for (let i = 0; i < steps; i++) {
        battle.step();
        passed += 1 / 60;
        if (i % 3 === 2) await frame();
      }
      await frame();
      await frame();
    },
  };
}

const server = await serve('skills');
const browser = await startBrowser();
try {
  const page = await browser.newPage({ viewport: { width: 720, height: 1280 } });
  page.on('pageerror', (error) => console.log(`fault: ${error.stack ?? error}`));
  await page.goto(`${server.url}?play=film${Date.now()}`);
  await page.waitForSelector('canvas[data-shown]', { state: 'attached', timeout: 60000 });
  await page.evaluate(enter);
  const clip = { x: 360 - crop / 2, y: 640 - crop / 2, width: crop, height: crop };
  let rows = '';
  for (const skill of skills) {
    await page.evaluate((parts) => window.film.begin(parts), skill.split(':').map(Number));
    rows += `<div style="white-space:nowrap"><b style="position:absolute">${skill}</b>`;
    for (let i = 0; i < frames; i++) {
      await page.evaluate((steps) => window.film.pass(steps), gap);
      rows += `<img width="300" src="data:image/png;base64,${(await page.screenshot({ clip })).toString('base64')}">`;
    }
    rows += '</div>';
  }
  const sheet = await browser.newPage({ viewport: { width: 300 * frames, height: 300 } });
  await sheet.setContent(`<body style="margin:0;color:#fff;font:14px sans-serif;line-height:0">${rows}</body>`);
  await sheet.screenshot({ path: out, fullPage: true });
} finally {
  await browser.close();
  await server.close();
}
