using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Marks of the four classes: each has its own outline, colour and sign, so it survives at 28 px and in grey.</summary>
internal static class ClassMark
{
    private const string Sword = "M-3,-28 L3,-28 L6,-22 L5,6 L15,6 L15,13 L5,13 L5,25 L-5,25 L-5,13 L-15,13 L-15,6 L-5,6 L-6,-22Z";
    private const string Shield = "M0,-25 C8,-20 16,-19 22,-19 C24,6 14,20 0,28 C-14,20 -24,6 -22,-19 C-16,-19 -8,-20 0,-25Z";
    private const string Puzzle = "M-21,-14 L-7,-14 C-11,-30 11,-30 7,-14 L21,-14 L21,0 C35,-5 35,17 21,12 L21,25 L7,25 C10,13 -10,13 -7,25 L-21,25 L-21,11 C-9,15 -9,-4 -21,0Z";
    private const string Cross = "M-8,-24 L8,-24 L8,-8 L24,-8 L24,8 L8,8 L8,24 L-8,24 L-8,8 L-24,8 L-24,-8 L-8,-8Z";

    public static Tone ToneOf(Role role) => role switch
    {
        Role.Attacker => Palette.Red,
        Role.Defender => Palette.Blue,
        Role.Puzzler => Palette.Purple,
        _ => Palette.Green,
    };

    /// <summary>Full mark on its plate.</summary>
    public static void Draw(SKCanvas c, Role role)
    {
        var t = ToneOf(role);
        using var plate = Plate(role);
        c.Drop(plate, 5, .35f);
        c.Rim(plate, SKColors.White, 15);
        c.Toy(plate, t, 4.5f, 10);
        Sign(c, role, t.Deep);
    }

    /// <summary>Only the sign, for coloured grounds.</summary>
    public static void Sign(SKCanvas c, Role role, SKColor rim)
    {
        if (role == Role.Attacker) c.At(0, 2, .9f, () => Signs.Draw(c, Sword, rim), 40);
        else Signs.Draw(c, role switch { Role.Defender => Shield, Role.Puzzler => Puzzle, _ => Cross }, rim);
    }

    private static SKPath Plate(Role role) => role switch
    {
        Role.Attacker => Shape.Regular(0, 0, 48, 4, 12),
        Role.Defender => Shape.Svg("M0,-45 C14,-38 30,-36 40,-37 C44,8 28,34 0,47 C-28,34 -44,8 -40,-37 C-30,-36 -14,-38 0,-45Z"),
        Role.Puzzler => Shape.Regular(0, 0, 47, 6, 12, 0),
        _ => Shape.Oval(0, 0, 43, 43),
    };
}
