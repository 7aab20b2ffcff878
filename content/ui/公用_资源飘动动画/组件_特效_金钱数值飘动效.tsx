// "+n" over what has earned it.
export default (
    <com
        w={0}
        h={0}
        pages={{ 图片字: ['是', '否'] }}
        motions={{
            t0: [
                { at: 0, ms: 160, alpha: [0, 1], scale: [0.6, 1], ease: 'cubicOut' },
                { at: 100, ms: 1100, y: [0, -110], ease: 'quadOut' },
                { at: 850, ms: 350, alpha: [1, 0] },
            ],
        }}
    >
        <text name="title_imgfont" font="ui://fontNum/金" size={44} at={[0, -60]} when="图片字=是">
            +1280
        </text>
        <text name="title" size={32} color="green" outline at={[0, -50]} when="图片字=否">
            步兵+10
        </text>
    </com>
);
