// A hero, or an empty place; below him where he stays now.
export default (
    <com w={120} h={152} pages={{ 英雄: ['有', '无'], 选中: ['否', '是'] }} opaque>
        <box bg="inset" at={[0, 0]} w={120} h={120} justify="center" align="center" when="英雄=无">
            <image src="ui://公用0组件/符号_加" w={52} h={52} tint="dim" />
        </box>
        <use of="ui://公用0组件/组件_公用_英雄头像框" name="hero" at={[0, 0]} when="英雄=有" touchable={false} />
        <image src="ui://公用皮肤/select" at={[0, 0]} w={120} h={120} when="选中=是" />
        <text name="text_place" size={24} color="dim" align="center" at={[-8, 124]} w={136} />
    </com>
);
