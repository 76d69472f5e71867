// What companions bring along: a skill from the start, and three that awakening teaches them.

/** By their rows of `pet`. */
// biome-ignore format: a hero a line
export const skillsOf: Readonly<Record<number, readonly (readonly [name: string, icon: string])[]>> = {
  10031: [['破云枪', 'spear-feather@cream'], ['回马枪', 'return-arrow@blue'], ['醉里挑灯', 'lantern-flame@gold'], ['云龙三现', 'dragon-spiral@jade']],
  10032: [['青锋', 'katana@jade'], ['拂柳', 'willow-tree@green'], ['黛影', 'shadow-follower@purple'], ['一剑山青', 'mountaintop@jade']],
  10033: [['崩石拳', 'punch-blast@amber'], ['撼地', 'earth-crack@amber'], ['金刚', 'armor-upgrade@gold'], ['万钧', 'weight-crush@steel']],
  10034: [['寒羽', 'arrow-flights@blue'], ['凝霜箭', 'frozen-arrow@blue'], ['漫天雪', 'snowflake-1@blue'], ['穿云', 'ice-spear@sky']],
  10035: [['惊雷符', 'lightning-arc@gold'], ['墨雨', 'ink-swirl@steel'], ['缄言', 'silenced@purple'], ['天雷', 'lightning-storm@blue']],
  10036: [['绫舞', 'ribbon@red'], ['流霞', 'sunbeams@amber'], ['落花', 'flower-twirl@rose'], ['惊鸿', 'dove@cream']],
  10037: [['御风剑', 'wind-slap@sky'], ['乘风', 'whirlwind@jade'], ['破浪', 'wave-crest@blue'], ['长虹', 'rainbow-star@gold']],
  10038: [['引星', 'star-formation@gold'], ['点灯', 'lantern@amber'], ['天衡', 'scales@cream'], ['北斗', 'polar-star@blue']],
  10039: [['松针', 'needle-jaws@green'], ['落子', 'chess-pawn@cream'], ['烂柯', 'axe-in-stump@amber'], ['长生', 'infinity@gold']],
  10040: [['迷烟', 'smoke-bomb@purple'], ['幻蝶', 'butterfly@rose'], ['镜花', 'mirror-mirror@sky'], ['紫梦', 'dream-catcher@purple']],
  10041: [['青囊', 'medicine-pills@green'], ['回春', 'sprout@green'], ['百草', 'herbs-bundle@jade'], ['仙露', 'droplets@sky']],
  10042: [['垂钓', 'fishing-pole@cream'], ['孤舟', 'canoe@amber'], ['踏雪', 'snowing@sky'], ['钓龙', 'dragon-head@blue']],
};

/** Awakenings that teach a skill. */
export const TEACHING: readonly number[] = [3, 6, 9];
