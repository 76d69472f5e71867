import { BEAST_CAGE, CHEST_KEY, GEAR_KEY, INSTRUMENT_LOT } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { equipdata } from '#equipment/gear/equipdata';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { holymanager } from '#equipment/gems/holymanager';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { animalmanager } from '#growth/beasts/animalmanager';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import { faqimanager } from '#growth/instruments/faqimanager';
import { canAwaken, firstPicks } from '#heroes/awakening/awakening';
import { realmStage } from '#heroes/hero/nextstep';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { type Thumb, upTo } from './thumb';

const db = clientdb.instance;

/** Takes every step of growth that can be paid. */
export async function grow(thumb: Thumb): Promise<void> {
  for (const part of [hero, instruments, gear, gems, arts, beasts, looks, companions]) await part(thumb);
  for (const ride of [Server.Mounts, Server.Wing]) {
    await thumb.often(() => [() => ride.upgrade(), ...upTo(5).map((point) => () => ride.insight(point))]);
  }
}

export async function hero(thumb: Thumb): Promise<void> {
  const own = () => petmanager.instance.getOnePosPet()!;
  const id = own().getID();
  await thumb.often(() => {
    const stage = realmStage(own());
    if (stage === 'step') return [() => Server.Pet.upgrade(id, 100)];
    if (stage === 'break') return [() => Server.Pet.break(id)];
    return stage === 'through' && !own().throughFailTime ? [() => Server.Pet.through(id, [])] : [];
  });
  await thumb.often(() => [
    ...upTo(5).map((slot) => () => Server.Pet.bodyGrade(slot, 10)),
    () => Server.Pet.bodyQuench(id, 10),
  ]);
  const { intensify, brokenMirror, awake } = Server.SpecialEquip;
  await thumb.often(() => [intensify, brokenMirror, awake].map((step) => () => step(id)));
}

export async function instruments(thumb: Thumb): Promise<void> {
  const lots = () => countOf(INSTRUMENT_LOT);
  await thumb.often(() => (lots() ? [() => Server.Faqi.gachaPull(-1, lots() < 10 ? 1 : 10)] : []));
  for (const { activity, ticketId } of faqimanager.instance.limitedPools()) {
    await thumb.often(() => (countOf(ticketId) ? [() => Server.Faqi.gachaPull(activity, 1)] : []));
  }
  await thumb.often(() => [
    () => Server.Faqi.oneClickStarUp(),
    ...db.rows('faqiguide').map((group) => () => Server.Faqi.takeNextGuideReward(group.id)),
  ]);
  const { instance: own } = faqimanager;
  for (const kind of [1, 2]) {
    // The first slot decides how battles begin.
    for (const slot of upTo(6).filter((one) => (kind === 2 || one > 1) && own.getFaQiSlotIsUnlock(kind, one))) {
      const best = own.getUnuseDataByTp(kind).at(-1);
      const held = own.getFaQiByPos(kind, slot);
      if (best && (held <= 0 || own.getFaqiData(held).quality < best.quality))
        await thumb.press(() => Server.Faqi.modifySlot(best.baseID, slot));
    }
  }
}

export async function gear(thumb: Thumb): Promise<void> {
  const { instance: equipment } = equipmanager;
  for (const [i, key] of [CHEST_KEY, GEAR_KEY].entries()) {
    while ((await thumb.press(() => Server.Recruit.BazaarDraw(i + 1, 1))) && countOf(key)) {}
  }
  const rank = (piece?: equipdata) => (piece ? 100 * piece.equipGrade + piece.qualityLevel : -1);
  const open = equipment.equipSlotList.filter((slot) => slot.isUnlock);
  for (const slot of open) {
    const fits = equipment.getUnequippedList().filter((piece) => slot.equipType.includes(piece.type));
    const [best] = fits.sort((a, b) => rank(b) - rank(a));
    if (best && rank(best) > rank(slot.equip)) {
      await thumb.press(() => Server.Equip.useEquip(best.getID(), slot.baseID));
    }
  }
  const spare = equipment.getUnequippedAndUnlockList().map((piece) => piece.getID());
  if (spare.length) await thumb.press(() => Server.Equip.decompose(spare));

  // The lowest slot first; if its price is too high, the others may still be possible.
  const worn = (measure: (slot: equipslotdata) => number) =>
    open.filter(({ equip }) => equip).sort((a, b) => measure(a) - measure(b));
  const ways: [(slot: equipslotdata) => number, (slot: equipslotdata) => unknown][] = [
    [({ level }) => level, ({ baseID }) => Server.Equip.enhance(baseID, 1)],
    [({ equip }) => equip!.qualityLevel, ({ equip }) => Server.Equip.advance(equip!.getID())],
    [({ star }) => star, ({ baseID }) => Server.Equip.star(baseID, 1)],
    [({ star }) => star, ({ baseID }) => Server.Equip.star(baseID, 2)],
    [({ soullevel }) => soullevel, ({ baseID }) => Server.Equip.soulUp(baseID)],
  ];
  for (const [measure, raise] of ways) await thumb.eachOften(() => worn(measure), raise);
}

export async function gems(thumb: Thumb): Promise<void> {
  const { instance: bag } = holymanager;
  const merge = () => {
    const recipes = db.rows('gongfa').filter(({ needId }) => needId);
    const { needId, needNum } =
      recipes.find((row) => bag.getUnHolyListByBaseID(row.needId).length >= row.needNum) ?? {};
    if (!needId) return [];
    const used = bag.getUnHolyListByBaseID(needId).slice(0, needNum);
    return [() => Server.Holy.merge(used.map((gem) => gem.getID()))];
  };
  await thumb.often(merge);
  for (const slot of equipmanager.instance.equipSlotList.filter(({ isUnlock }) => isUnlock)) {
    for (const socket of equipmanager.instance.openSockets.keys()) {
      const [best] = bag.getUnHolyListByType(slot.stoneTypeList).sort((a, b) => b.getLevel() - a.getLevel());
      const set = bag.getHoly(slot.stoneList[socket])?.getLevel() ?? 0;
      if (best?.getLevel() > set) await thumb.press(() => Server.Holy.useHoly(slot.baseID, socket, best.getID()));
    }
  }
  await thumb.often(merge);
}

export async function arts(thumb: Thumb): Promise<void> {
  const { instance: known } = wuxuemanager;
  const { xinfa, gongfa, jueji, shengong } = known;
  await thumb.each(
    jueji.ids.filter((id) => !jueji.isLearned(id)),
    (id) => Server.WuxueSkill1.callUnlock(id),
  );
  await thumb.each(
    shengong.ids.filter((id) => !shengong.isLearned(id)),
    (id) => Server.WuxueSkill2.unlock(id),
  );
  await thumb.eachOften(() => xinfa.learned, (id) => Server.WuxueEffect1.levelUp(id)); // biome-ignore format: a tier a line
  await thumb.eachOften(() => gongfa.learned, (id) => Server.WuxueEffect2.levelUp(id)); // biome-ignore format: a tier a line
  await thumb.eachOften(() => jueji.learned, (id) => Server.WuxueSkill1.levelUp(id)); // biome-ignore format: a tier a line
  for (const slot of [0, 1]) {
    const free = jueji.learned.find((id) => ![0, 1].some((one) => known.getWuXueEquipId(one) === id));
    if (free && known.isCanEquipWuxue(slot)) await thumb.press(() => Server.WuxueSkill1.equip(free, slot));
  }
}

export async function beasts(thumb: Thumb): Promise<void> {
  const { instance: stable } = animalmanager;
  const canCatch = () => stable.isFreeCatch() || countOf(BEAST_CAGE) > 0;
  await thumb.often(() => (canCatch() ? [() => Server.Animal.catch(1)] : []));
  await thumb.each(stable.animalList, ({ baseID }) => Server.Animal.active(baseID));
  const tame = () => stable.animalList.filter((one) => one.isActive).sort((a, b) => a.level - b.level);
  for (const place of [1, 2]) {
    const free = tame().find((one) => !one.pos);
    if (free && stable.isCanEquioAnimal(place)) await thumb.press(() => Server.Animal.formation(free.baseID, place));
  }
  for (const raise of [Server.Animal.star, Server.Animal.upgrade, Server.Animal.onekeySoul]) {
    await thumb.eachOften(tame, ({ baseID }) => raise(baseID));
  }
}

export async function looks(thumb: Thumb): Promise<void> {
  const { instance: wardrobe } = fashionmanager;
  const all = db.rows('fashion').flatMap(({ ID }) => wardrobe.getFashionById(ID) ?? []);
  await thumb.each(
    all.filter((one) => wardrobe.isCanActiveByFashion(one)),
    ({ baseID }) => Server.Fashion.activeFashion(baseID),
  );
  const stars = () =>
    all.filter((one) => wardrobe.isCanStarByFashion(one)).flatMap(({ baseID, star }) =>
      db.getFashionStarCostListByBaseId(baseID, star).map(({ itemId }) => [baseID, itemId] as const),
    ); // biome-ignore format: a pair for each price
  await thumb.eachOften(stars, ([fashion, item]) => Server.Fashion.fashionStar(fashion, item));
  await thumb.each(
    db.rows('fashionreason'),
    ({ ID }) => wardrobe.isCanActiveReasonById(ID) && Server.Fashion.activeSuit(ID),
  );
  for (const one of all.filter(({ isActive, isDefault }) => isActive && !isDefault)) {
    if (!wardrobe.getFashionByType(one.type1, one.type2))
      await thumb.press(() => Server.Fashion.useFashion(one.baseID));
  }
}

export async function companions(thumb: Thumb): Promise<void> {
  await thumb.press(() => Server.Pet.allSummon());
  for (const one of petmanager.instance.getRoster()) {
    await thumb.often(() => (canAwaken(one) ? [() => Server.Pet.awake(one.getID(), firstPicks(one) as never)] : []));
  }
  await thumb.each(db.rows('treasure'), ({ ID }) => Server.Treasure.active(ID));
}
