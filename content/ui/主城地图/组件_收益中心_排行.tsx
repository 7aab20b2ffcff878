import { Centre } from './_centre';

export default (
    <Centre>
        <text size={24} color="gold">
            收益排行
        </text>
    </Centre>
);
