// Technologies that stand side by side, and the lines to them from those above.
export default (
    <com w={750} h={274} opaque={false} pages={{ 线: ['无', '有'] }}>
        <shape name="line" at={[24, -8]} w={702} h={70} touchable={false} when="线=有" />
        <use of="ui://科技/组件_科技_行_项" name="techItem" at={[24, 62]} />
    </com>
);
