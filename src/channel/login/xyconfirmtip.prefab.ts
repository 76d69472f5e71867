import { xyconfirm } from '#channel/login/xyconfirm';
import { button } from '#engine/build';
import { label, part, richtext } from '#engine/prefab';
import { colour, goldButton, jadeButton } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const TEXT =
  '欢迎来到 Tornwake！为了保护您的权益，请在进入游戏前仔细阅读<b>《用户协议》</b>和<b>《隐私政策》</b>。<br/><br/>' +
  '点击“同意”即表示您已阅读并接受全部内容；点击“拒绝”将退出游戏。';

const link = (name: string, text: string, x: number) =>
  button(name, { at: [x, -80], size: [220, 60] }, label('text', text, { fontSize: 26, color: colour.cinnabar }));

export default () =>
  popup(
    'xyconfirm',
    part(xyconfirm),
    { size: 'medium', height: 520 },
    richtext('text_tips', TEXT, {
      at: [0, 70],
      size: [500, 0],
      overflow: 'wrap',
      align: 'left',
      fontSize: 25,
      lineHeight: 37,
      color: colour.brown,
    }),
    link('btn_3', '《用户协议》', -124),
    link('btn_4', '《隐私政策》', 124),
    jadeButton('btn_1', '', { at: [-124, -180] }),
    goldButton('btn_2', '', { at: [124, -180] }),
  );
