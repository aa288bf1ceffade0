using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>
/// Effects on a fighter. Good ones lie on a round plate, bad ones on a blunt square, so that they differ without colour;
/// an arrow tells raised from lowered.
/// </summary>
internal static class StatusIcons
{
    private const string Star = "star", Skull = "M0,-23 C14,-23 22,-13 22,-1 C22,7 17,10 14,13 L14,22 L-14,22 L-14,13 C-17,10 -22,7 -22,-1 C-22,-13 -14,-23 0,-23Z M-9,-6 C-16,-6 -16,5 -9,5 C-2,5 -2,-6 -9,-6Z M9,-6 C2,-6 2,5 9,5 C16,5 16,-6 9,-6Z";
    private const string Snow = "M-3,-24 L3,-24 L3,-5 L19,-14 L22,-9 L6,0 L22,9 L19,14 L3,5 L3,24 L-3,24 L-3,5 L-19,14 L-22,9 L-6,0 L-22,-9 L-19,-14 L-3,-5Z";
    private const string Zed = "M-17,-19 L17,-19 L17,-10 L-4,10 L17,10 L17,20 L-17,20 L-17,11 L4,-9 L-17,-9Z";
    private const string Mute = "M-22,-15 L-14,-22 L22,14 L14,22Z M-20,-4 C-18,-16 -8,-20 -2,-20 L20,2 C20,14 6,20 -6,16 L-16,22 L-15,11 C-19,7 -21,2 -20,-4Z";
    private const string Fist = "M-19,-6 C-19,-18 -9,-18 -8,-14 C-6,-20 3,-20 4,-14 C7,-18 14,-16 14,-10 C20,-12 22,-6 20,-2 L18,14 C16,22 -10,24 -15,14Z";
    private const string Arrows = "M-23,0 L-9,-14 L-9,-6 L9,-6 L9,-14 L23,0 L9,14 L9,6 L-9,6 L-9,14Z";
    private const string Clock = "M0,-22 C29,-22 29,22 0,22 C-29,22 -29,-22 0,-22Z M-3,-14 L-3,3 L10,9 L13,4 L3,-1 L3,-14Z";
    private const string Swirl = "M-21,4 C-17,-14 -2,-20 9,-13 C16,-8 15,2 8,3 C4,3 2,0 4,-4 C-4,-6 -7,4 0,10 C6,14 14,13 21,9 C17,20 6,23 -4,22 C-14,21 -21,14 -21,4Z";
    private const string Web = "M-23,-3 L-10,-7 L-7,-20 L-1,-23 L2,-8 L16,-15 L22,-9 L11,1 L22,12 L15,20 L3,9 L-2,23 L-9,20 L-8,7 L-22,5Z";

    public static readonly Icon[] All =
    [
        Buff("attack_up", Palette.Red, Marks.Sword, 1), Debuff("attack_down", Palette.Red, Marks.Sword, -1),
        Buff("defense_up", Palette.Blue, Marks.Shield, 1), Debuff("defense_down", Palette.Blue, Marks.Shield, -1),
        Buff("hp_up", Palette.Green, Marks.Heart, 1), Debuff("heal_down", Palette.Green, Marks.Heart, -1),
        Buff("critical_up", Palette.Yellow, Star, 1), Debuff("critical_down", Palette.Yellow, Star, -1),
        Buff("dodge_up", Palette.Green, Marks.Wing, 1), Debuff("dodge_down", Palette.Purple, Marks.Wing, -1),
        Buff("mana_up", Palette.Blue, Marks.Drop, 1), Debuff("mana_down", Palette.Purple, Marks.Drop, -1),
        Buff("regeneration", Palette.Green, Marks.Leaf), Buff("barrier", Palette.Blue, Marks.Shield),
        Buff("immunity", Palette.Yellow, Marks.Cross), Buff("counter", Palette.Red, Arrows),
        Buff("taunt", Palette.Red, Fist), Buff("revive", Palette.Yellow, Marks.Wing),
        Buff("luck", Palette.Purple, Star), Buff("puzzle_power", Palette.Purple, Marks.Puzzle),
        Debuff("poison", Palette.Purple, Skull), Debuff("burn", Palette.Red, Marks.Flame),
        Debuff("freeze", Palette.Blue, Snow), Debuff("sleep", Palette.Blue, Zed),
        Debuff("stun", Palette.Yellow, Swirl), Debuff("silence", Palette.Purple, Mute),
        Debuff("blind", Palette.Navy, Marks.Eye), Debuff("bleed", Palette.Red, Marks.Drop),
        Debuff("shock", Palette.Yellow, Marks.Bolt), Debuff("bind", Palette.Navy, Web),
        Debuff("time_bomb", Palette.Red, Clock), Debuff("curse", Palette.Navy, Marks.Moon),
    ];

    private static Icon Buff(string name, Tone t, string mark, int arrow = 0) => new(name, c => Draw(c, Shape.Oval(0, 0, 43, 43), t, mark, arrow));

    private static Icon Debuff(string name, Tone t, string mark, int arrow = 0) => new(name, c => Draw(c, Shape.Box(-41, -41, 82, 82, 19), t, mark, arrow));

    private static void Draw(SKCanvas c, SKPath plate, Tone t, string mark, int arrow)
    {
        c.Rim(plate, SKColors.White, 14);
        c.Toy(plate, t, 4.5f, 10);
        using var sign = mark == Star ? Marks.Star : Shape.Svg(mark);
        c.At(arrow == 0 ? 0 : -6, arrow == 0 ? 0 : -3, arrow == 0 ? 1.22f : 1.1f, () => Marks.Emboss(c, sign, t, SKColors.White));
        plate.Dispose();
        if (arrow == 0) return;
        using var pointer = Shape.Move(Shape.Svg(Marks.Up), 0, 0, .82f, .82f * arrow, 26, 22);
        c.Rim(pointer, SKColors.White, 10);
        c.Toy(pointer, arrow > 0 ? Palette.Green : Palette.Red, 3.6f, 5);
    }

    /// <summary>Symbols of the five colours as small sweets, for heroes and enemies.</summary>
    public static void Element(SKCanvas c, Element element) => c.At(0, 0, 1.02f, () => Blocks.Draw(c, element));
}
