using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>
/// Effects on a fighter. Good ones are white on a bright round plate, bad ones are bright on a dark square, so that they differ
/// at 40 pixels and without colour; an arrow tells raised from lowered.
/// </summary>
internal static class StatusIcons
{
    private static readonly Tone Gloom = Tone.Of("#5B3A78");

    private const string Star = Marks.StarOutline, Skull = "M0,-23 C14,-23 22,-13 22,-1 C22,7 17,10 14,13 L14,22 L-14,22 L-14,13 C-17,10 -22,7 -22,-1 C-22,-13 -14,-23 0,-23Z M-9,-6 C-16,-6 -16,5 -9,5 C-2,5 -2,-6 -9,-6Z M9,-6 C2,-6 2,5 9,5 C16,5 16,-6 9,-6Z";
    private const string Snow = "M-3,-24 L3,-24 L3,-5 L19,-14 L22,-9 L6,0 L22,9 L19,14 L3,5 L3,24 L-3,24 L-3,5 L-19,14 L-22,9 L-6,0 L-22,-9 L-19,-14 L-3,-5Z";
    private const string Zed = "M-17,-19 L17,-19 L17,-10 L-4,10 L17,10 L17,20 L-17,20 L-17,11 L4,-9 L-17,-9Z";
    private const string Mute = "M-22,-15 L-14,-22 L22,14 L14,22Z M-20,-4 C-18,-16 -8,-20 -2,-20 L20,2 C20,14 6,20 -6,16 L-16,22 L-15,11 C-19,7 -21,2 -20,-4Z";
    internal const string Fist = "M-19,-6 C-19,-18 -9,-18 -8,-14 C-6,-20 3,-20 4,-14 C7,-18 14,-16 14,-10 C20,-12 22,-6 20,-2 L18,14 C16,22 -10,24 -15,14Z";
    private const string Arrows = "M-23,0 L-9,-14 L-9,-6 L9,-6 L9,-14 L23,0 L9,14 L9,6 L-9,6 L-9,14Z";
    private const string Clock = "M0,-22 C29,-22 29,22 0,22 C-29,22 -29,-22 0,-22Z M-3,-14 L-3,3 L10,9 L13,4 L3,-1 L3,-14Z";
    private const string Swirl = "M-21,4 C-17,-14 -2,-20 9,-13 C16,-8 15,2 8,3 C4,3 2,0 4,-4 C-4,-6 -7,4 0,10 C6,14 14,13 21,9 C17,20 6,23 -4,22 C-14,21 -21,14 -21,4Z";
    private const string Web = "M-23,-3 L-10,-7 L-7,-20 L-1,-23 L2,-8 L16,-15 L22,-9 L11,1 L22,12 L15,20 L3,9 L-2,23 L-9,20 L-8,7 L-22,5Z";

    private const string Mirror = "M-20,-20 L20,-20 L20,20 L-20,20Z M-13,-13 L-13,-1 L1,-13Z M13,13 L13,1 L-1,13Z";
    private const string Link = "M-24,0 C-24,-15 -12,-14 -3,-14 L-3,-6 C-10,-6 -16,-7 -16,0 C-16,7 -10,6 -3,6 L-3,14 C-12,14 -24,15 -24,0Z M24,0 C24,-15 12,-14 3,-14 L3,-6 C10,-6 16,-7 16,0 C16,7 10,6 3,6 L3,14 C12,14 24,15 24,0Z M-8,-3 L8,-3 L8,3 L-8,3Z";
    internal const string Umbrella = "M0,-22 C16,-22 24,-10 24,2 C18,-2 12,-2 8,2 C6,-1 4,-1 3,0 L3,14 C3,24 -13,24 -13,14 L-7,14 C-7,17 -3,17 -3,14 L-3,0 C-4,-1 -6,-1 -8,2 C-12,-2 -18,-2 -24,2 C-24,-10 -16,-22 0,-22Z";
    private const string Cocoon = "M0,-24 C14,-24 17,-8 17,2 C17,14 10,24 0,24 C-10,24 -17,14 -17,2 C-17,-8 -14,-24 0,-24Z M-13,-8 L13,-13 L13,-9 L-13,-4Z M-14,3 L14,-2 L14,2 L-14,7Z M-11,14 L12,9 L11,13 L-9,18Z";
    private const string Pillow = "M-22,-15 C-10,-11 10,-11 22,-15 C18,-4 18,4 22,15 C10,11 -10,11 -22,15 C-18,4 -18,-4 -22,-15Z";
    private const string Thorns = "M0,-24 L5,-9 L18,-17 L11,-4 L25,2 L11,6 L15,20 L3,11 L-5,24 L-7,10 L-21,13 L-12,2 L-24,-6 L-10,-7 L-13,-21 L-3,-11Z";
    internal const string Broken = "M-2,-21 C-8,-17 -14,-17 -20,-17 C-21,4 -13,16 -3,22 L2,10 L-5,2 L2,-8Z M5,-20 L9,-8 L3,2 L9,10 L5,21 C14,14 21,4 20,-17 C14,-17 9,-18 5,-20Z";
    private const string Monkey = "M0,-20 C13,-20 17,-11 17,-6 C25,-8 26,6 17,5 C15,16 8,22 0,22 C-8,22 -15,16 -17,5 C-26,6 -25,-8 -17,-6 C-17,-11 -13,-20 0,-20Z M-7,-7 C-11,-7 -11,0 -7,0 C-3,0 -3,-7 -7,-7Z M7,-7 C3,-7 3,0 7,0 C11,0 11,-7 7,-7Z M-8,8 C-4,14 4,14 8,8 L6,7 C3,10 -3,10 -6,7Z";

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
        Buff("regrowth", Palette.Green, Marks.Leaf, 1), Buff("reflect", Palette.Blue, Mirror),
        Buff("link", Palette.Yellow, Link), Buff("shelter", Palette.Green, Umbrella),
        Buff("cocoon", Palette.Wood, Cocoon), Buff("pillow_fort", Palette.Purple, Pillow),
        Buff("thorns", Palette.Green, Thorns), Buff("skill_power", Palette.Yellow, Marks.Bolt, 1),
        Buff("spare_flame", Palette.Red, Marks.Flame), Debuff("exposed", Palette.Red, Broken),
        Debuff("monkey", Palette.Wood, Monkey),
        Debuff("poison", Palette.Purple, Skull), Debuff("burn", Palette.Red, Marks.Flame),
        Debuff("freeze", Palette.Blue, Snow), Debuff("sleep", Palette.Blue, Zed),
        Debuff("stun", Palette.Yellow, Swirl), Debuff("silence", Palette.Purple, Mute),
        Debuff("blind", Palette.Navy, Marks.Eye), Debuff("bleed", Palette.Red, Marks.Drop),
        Debuff("shock", Palette.Yellow, Marks.Bolt), Debuff("bind", Palette.Navy, Web),
        Debuff("time_bomb", Palette.Red, Clock), Debuff("curse", Palette.Navy, Marks.Moon),
    ];

    private static Icon Buff(string name, Tone t, string mark, int arrow = 0) => new(name, c => Draw(c, Shape.Oval(0, 0, 45, 45), t, t, SKColors.White, mark, arrow));

    private static Icon Debuff(string name, Tone t, string mark, int arrow = 0) => new(name, c => Draw(c, Shape.Box(-42, -42, 84, 84, 17), Gloom, t, t == Palette.Navy ? Ink.Mix(t.Light, SKColors.White, .45f) : Ink.Mix(t.Light, t.Base, .2f), mark, arrow));

    private static void Draw(SKCanvas c, SKPath plate, Tone ground, Tone t, SKColor ink, string mark, int arrow)
    {
        c.Rim(plate, SKColors.White, 14);
        c.Toy(plate, ground, 4.5f, 10);
        if (ground != t) c.Rim(plate, t.Base, 4);
        using var sign = Shape.Svg(mark);
        c.At(arrow == 0 ? 0 : -6, arrow == 0 ? 0 : -3, arrow == 0 ? 1.42f : 1.26f, () => Marks.Emboss(c, sign, ground, ink));
        plate.Dispose();
        if (arrow == 0) return;
        using var pointer = Shape.Move(Shape.Svg(Marks.Up), 0, 0, .9f, .9f * arrow, 27, 23);
        c.Rim(pointer, SKColors.White, 10);
        c.Toy(pointer, arrow > 0 ? Palette.Green : Palette.Red, 3.6f, 5);
    }
}
