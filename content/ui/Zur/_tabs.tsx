/** The buttons of the pages of a controller. */
export const PageButton = ({
    name,
    title,
    page,
    of = 'ui://Zur/按钮_Zur_分页',
    order,
}: {
    name: string;
    title: string;
    page: string;
    of?: `ui://${string}/${string}`;
    order?: number;
}) => (
    <use
        of={of}
        {...(order !== undefined && { order })}
        name={name}
        title={title}
        grow={1}
        picks={`页签=${page}`}
        on={[[`页签=${page}` as never, { pages: { 选中: '是' } }]]}
    />
);
