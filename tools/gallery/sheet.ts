import { Com } from '#platform/ui/Com';
import { Text } from '#platform/ui/text/Text';
import { UIPackage } from '#platform/ui/UIPackage';

const GAP = 24;
const CAPTION = 24;
/** Full screens are shown smaller. */
const LARGEST = 340;

/** Components and pictures beside each other, each under its name, as wide as a phone. */
export function sheetOf(addresses: readonly string[], width: number): Com {
    const sheet = new Com();
    let [x, y, lineHeight] = [GAP, GAP, 0];
    for (const address of addresses) {
        const shown = UIPackage.create(address);
        if (!shown) continue;
        const scale = shown.height > LARGEST * 2 ? LARGEST / shown.height : 1;
        const caption = new Text();
        caption.fontSize = 18;
        caption.color = 0x8d949c;
        caption.text = address.slice(address.lastIndexOf('/') + 1);
        const cell = Math.max(shown.width * scale, caption.width);
        if (x > GAP && x + cell > width - GAP) {
            x = GAP;
            y += lineHeight + GAP;
            lineHeight = 0;
        }
        sheet.addChild(caption).setPosition(x, y);
        sheet.addChild(shown).setPosition(x, y + CAPTION + 6);
        shown.setScale(scale);
        x += cell + GAP;
        lineHeight = Math.max(lineHeight, shown.height * scale + CAPTION + 6);
    }
    sheet.setSize(width, y + lineHeight + GAP);
    return sheet;
}
