// Technologies that stand side by side, and the lines to them from those above. Few rows share the height of the screen.
export default (
    <com w={750} h={274} opaque={false} pages={{ 线: ['无', '有'] }}>
        <shape name="line" left={24} top={-8} bottom={212} w={702} touchable={false} when="线=有" />
        <use of="ui://科技/组件_科技_行_项" name="techItem" left={24} bottom={8} />
    </com>
);
