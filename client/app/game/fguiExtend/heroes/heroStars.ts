import type { Com } from '#platform/ui/Com';
import { readGrade } from '#app/game/model/hero/heroRules';

/** Shows a hero's grade on a strip of stars. */
export function showGrade(strip: Com | undefined, grade = 0): void {
    const { star, color } = readGrade(grade);
    strip?.setSelectedIndex('c_star', star);
    strip?.setSelectedIndex('c_quality', color);
}
