/* What the operators have to say. Scroll notices (type 1) run across the screen, the server's notice (type 4) opens when a player has entered. */

interface Notice {
    type: number;
    title: string;
    content: string;
}

export const notices: Record<string, Notice[]> = {
    login: [
        {
            type: 4,
            title: '进城须知',
            content: [
                '欢迎来到长夜之城。',
                '这里的灯靠发电机，发电机靠你。进城之后，请先认一认路：市政厅在北边，银行在有人排队的地方，超市里什么都有，除了收据。',
                '如果夜里有人敲门，先问名字。答不上来的，不用开。',
                '礼品码“守到天亮”请先记下：从第4篇起，点左上角的头像就能兑换。',
                '—— 城防办公室',
            ].join('<br/>'),
        },
    ],
    server: [
        { type: 1, title: '', content: '城防广播：今晚东墙有雾，值夜的请多带一只手电。' },
        { type: 1, title: '', content: '城防广播：捡到的罐头请先看日期，再看标签。' },
    ],
    channel: [],
};
