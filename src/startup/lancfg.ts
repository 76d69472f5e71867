import { BundleType } from '#startup/resmanager';

export enum LanCode {
  zhcn = 'zhcn',
  zhtw = 'zhtw',
  en = 'en',
}

/** What the client says in each language before its texts are loaded, and where that language's assets lie. */
export const LanCfg = {
  [LanCode.zhcn]: {
    name: '简体中文',
    loadText: '资源加载中请稍候...',
    updateText_1: '已是最新版本',
    updateText_2: '正在检查更新...',
    updateText_3: '正在更新最新资源',
    updateText_4: '更新完成，准备重启',
    updateText_5: '开始更新',
    failText: '资源加载失败，请检查网络',
    retryText: '重试',
    textID: 500390,
    bundleType: BundleType.zhcn,
  },
  [LanCode.zhtw]: {
    name: '繁体中文',
    loadText: '資源加載中請稍候...',
    updateText_1: '已是最新版本',
    updateText_2: '正在檢查更新...',
    updateText_3: '正在更新最新資源',
    updateText_4: '更新完成，準備重啟',
    updateText_5: '開始更新',
    failText: '資源加載失敗，請檢查網絡',
    retryText: '重試',
    textID: 500391,
    bundleType: BundleType.zhtw,
  },
  [LanCode.en]: {
    name: '英文',
    loadText: 'Resource loading please wait ...',
    updateText_1: 'It is the latest version',
    updateText_2: 'updating...',
    updateText_3: 'Updating the latest resources',
    updateText_4: 'Update completed, ready to restart',
    updateText_5: 'Start updating',
    failText: 'Loading failed, please check the network',
    retryText: 'Try again',
    textID: 500392,
    bundleType: BundleType.en,
  },
};
