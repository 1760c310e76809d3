const picture = (width: number, height: number, colour: string): string =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${colour}"/></svg>`,
  )}`;

/** What a host's native ad looks like once it is loaded. */
export function sampleNativeAd() {
  const icon = picture(128, 128, '#5ab8f0');
  const ad = {
    adId: '00000000-0000-4000-8000-000000000000',
    clickBtnTxt: '点击安装',
    creativeType: 6,
    desc: '示例广告描述',
    iconUrlList: [icon],
    icon,
    interactionType: 2,
    logoUrl: picture(64, 24, '#8a94a6'),
    title: '示例应用',
    imgUrlList: [picture(640, 320, '#fdd36a')],
  };
  return { adList: [ad], code: 0, msg: 'ok' };
}
