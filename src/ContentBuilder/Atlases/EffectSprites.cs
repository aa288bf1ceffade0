using ContentBuilder.Art;
using ContentBuilder.Board;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Light, dust and crumbs for particles, and the tutorial's hand.</summary>
internal static class EffectSprites
{
    public static IEnumerable<Sprite> All()
    {
        yield return Sprite.Icon("fx_glow", 64, c => c.Halo(0, 0, 50, SKColors.White));
        yield return Sprite.Icon("fx_spark", 64, Sparkles.Twinkle);
        yield return Sprite.Icon("fx_ring", 128, Sparkles.Ring);
        yield return Sprite.Icon("fx_puff", 64, Sparkles.Puff);
        yield return Sprite.Icon("fx_burst", 320, Sparkles.Burst);
        yield return new Sprite("fx_sweep", 60, 40, c => Sparkles.Sweep(c, 60, 40));
        foreach (var sprite in Light().Concat(Pieces()).Concat(Thrown()).Concat(FightSprites.All())) yield return sprite;
        yield return Sprite.Icon("hand_point", 110, c => Sparkles.Hand(c, pressed: false)) with { Pivot = new(.13f, .13f) };
        yield return Sprite.Icon("hand_tap", 110, c => Sparkles.Hand(c, pressed: true)) with { Pivot = new(.13f, .13f) };
    }

    private static IEnumerable<Sprite> Light() =>
    [
        Sprite.Icon("fx_glint", 48, Lights.Glint),
        Sprite.Icon("fx_flash", 128, Lights.Flash),
        Sprite.Icon("fx_shade", 96, Lights.Shade),
        Sprite.Icon("fx_wave", 224, Lights.Wave),
        Sprite.Icon("fx_bow", 96, Lights.Bow),
        Sprite.Icon("fx_whirl", 224, Lights.Whirl),
        Sprite.Icon("fx_cell", 56, Lights.Cell),
        Sprite.Icon("fx_cell_rim", 110, Lights.CellRim),
        new Sprite("fx_streak", 48, 16, Lights.Streak),
        new Sprite("fx_beam", 128, 32, Lights.Beam),
        new Sprite("fx_tail", 160, 40, Lights.Tail),
        new Sprite("fx_line", 16, 16, c => Lights.Band(c, 16, .2f)),
        new Sprite("fx_line_soft", 16, 16, c => Lights.Band(c, 16, .5f)),
        .. Three("fx_crackle", 64, Lights.Crackle),
    ];

    private static IEnumerable<Sprite> Pieces() =>
    [
        .. Enum.GetValues<Element>().SelectMany(Sweets),
        .. Three("fx_chip_stone", 40, Debris.Stone),
        .. Three("fx_chip_wood", 64, Debris.Plank),
        .. Three("fx_chip_bark", 44, Debris.BarkChip),
        .. Three("fx_chip_leaf", 36, (c, kind) => Debris.Leaf(c, kind, Palette.Green)),
        .. Three("fx_chip_petal", 36, (c, kind) => Debris.Leaf(c, kind, Tokens.Rose)),
        .. Three("fx_chip_paper", 36, Debris.Paper),
        .. Three("fx_chip_iron", 40, Debris.Link),
        .. Three("fx_thread", 52, Debris.Thread),
        .. Three("fx_fire", 96, Debris.Fire),
        .. Three("fx_dust", 72, Debris.Dust),
        Sprite.Icon("fx_mud_drop", 40, c => Debris.Drop(c, Obstacles.Mud)),
        Sprite.Icon("fx_mud_bubble", 40, c => Debris.Bubble(c, Obstacles.Mud)),
        Sprite.Icon("fx_bang", 224, Debris.Bang),
    ];

    private static IEnumerable<Sprite> Sweets(Element element)
    {
        string name = element.ToString().ToLowerInvariant();
        return Three($"fx_crumb_{name}", 44, (c, kind) => Sparkles.Crumb(c, Palette.Of(element), kind))
            .Concat(Three($"fx_confetti_{name}", 44, (c, kind) => Sparkles.Confetti(c, Palette.Of(element), kind)));
    }

    private static IEnumerable<Sprite> Thrown() =>
    [
        Token("lantern", Tokens.Lantern),
        Token("paw", Tokens.PawPrint),
        Token("card", Tokens.Card),
        Token("firework", Tokens.Firework),
        Token("ball", c => Tokens.Ball(c, Palette.Navy)),
        Token("snowflake", Tokens.Snowflake),
        Token("pennant", Tokens.Pennant),
        Token("moon", Tokens.Moon),
        Token("arrow", c => Tokens.Arrow(c, Palette.Steel, Palette.Green)),
        Token("arrow_gold", c => Tokens.Arrow(c, Palette.Gold, Palette.Red)),
        Token("pinwheel", c => Tokens.Pinwheel(c, Palette.Green, Palette.Cream)),
        Token("pinwheel_rose", c => Tokens.Pinwheel(c, Tokens.Rose, Palette.Cream)),
        Token("star", Tokens.Star),
        Token("corn", static c => Studio.Bold(1.5f, () => Popcorn.Grain(c, 0, 0, 2.9f))),
        Token("wool", static c => Studio.Bold(1.5f, () => Wool.Ball(c, 0, 0, 37, Tone.Of("#E86AB0")))),
        Token("blot", static c => Paints.Blot(c, 0, 0, 1.25f, Tone.Of("#FF7FB4"))),
        Sprite.Icon("fx_plate", 240, Tokens.Plate),
    ];

    private static Sprite Token(string name, Action<SKCanvas> paint) => Sprite.Icon($"fx_token_{name}", 72, c => c.At(0, 0, .92f, () => paint(c)));

    /// <summary>"NAME_1" to "NAME_3".</summary>
    private static IEnumerable<Sprite> Three(string name, float size, Action<SKCanvas, int> paint) =>
        Enumerable.Range(0, 3).Select(kind => Sprite.Icon($"{name}_{kind + 1}", size, c => paint(c, kind)));
}
