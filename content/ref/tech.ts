import { int, picture, table, text } from '#tools/ref/table';
import { technologies } from './_technologies';

/** What can be researched. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        /** The page of the tree. */
        type: int,
        branch: int,
        icon: picture,
    },
    standsFor: ['name'],
    rows: technologies.map(({ resId, name, page, icon }) => ({
        resId,
        name,
        type: page,
        branch: 2,
        icon: `ui://图标_科技/${icon}`,
    })),
});
