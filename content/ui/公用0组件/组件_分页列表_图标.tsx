// Tabs with pictures, over what they switch. More than five can be drawn to the side.
export default (
    <com w={702} h={122}>
        <list
            name="分页列表"
            item="ui://公用0组件/按钮_分页_图标"
            dir="row"
            gap={6}
            left={0}
            right={0}
            top={0}
            bottom={4}
        />
        <image src="ui://公用皮肤/fill-gold" left={0} right={0} bottom={0} h={4} />
    </com>
);
