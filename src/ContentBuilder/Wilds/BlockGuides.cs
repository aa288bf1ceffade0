using ContentBuilder.Art;
using ContentBuilder.Atlases;
using ContentBuilder.Board;
using ContentBuilder.Icons;
using ContentBuilder.Posters;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Wilds;

/// <summary>Pictures of guides that explain a place's own blocks: the place above, and below it what becomes of them.</summary>
internal static class BlockGuides
{
    private const float Width = 540, Height = 420, Ground = 268, Line = Ground + 46;

    public static readonly Picture[] All =
    [
        new("guide_isle_berries", Width, Height, static c => Paint(c, () => Isle(c, Isles.Kite), Berries)),
        new("guide_isle_clowns", Width, Height, static c => Paint(c, () => Isle(c, Isles.Bellflower), Clowns)),
        new("guide_parade_stalls", Width, Height, static c => Paint(c, () => Market(c), Stalls)),
        new("guide_parade_gifts", Width, Height, static c => Paint(c, () => Float(c), Gifts)),
    ];

    private static void Paint(SKCanvas c, Action place, Action<SKCanvas> story)
    {
        place();
        using (var panel = Shape.Box(22, Ground - 26, Width - 44, 156, 34)) c.Toy(panel, Palette.Cream, 4, 10);
        story(c);
    }

    private static void Isle(SKCanvas c, Action<SKCanvas> isle)
    {
        c.Inside(new SKRect(0, 0, Width, Height), () => c.At(-90, -40, 1, () => Isles.Sky(c, false)));
        c.At(Width / 2, 150, .5f, () => isle(c));
    }

    /// <summary>Thimble Lane on the night of the parade.</summary>
    private static void Market(SKCanvas c)
    {
        Night(c);
        c.At(270, 226, .86f, () => Landmarks.MothTent(c));
        c.At(86, 240, .8f, () => Shops.Market(c));
        c.At(454, 240, .8f, () => Shops.Market(c), flip: true);
    }

    /// <summary>Whoever rides on it throws sweets into the crowd.</summary>
    private static void Float(SKCanvas c)
    {
        Night(c);
        c.At(270, 168, .96f, () =>
        {
            ParadeGoods.Float(c);
            c.At(-52, 2, .5f, () => Cast.Alone(c, "Bellhop"));
            c.At(46, 2, .5f, () => Cast.Alone(c, "Mothling"), flip: true);
        });
        foreach (var (x, y, turn, block) in new (float, float, float, Action<SKCanvas, Element>)[]
        {
            (96, 92, -18, ThemeBlocks.RiceCake), (44, 168, -34, ThemeBlocks.Pumpkin), (444, 92, 18, ThemeBlocks.Charm), (496, 168, 34, ThemeBlocks.Poison),
        }) c.At(x, y, .46f, () => block(c, Element.Yellow), turn);
    }

    private static void Night(SKCanvas c) => c.Inside(new SKRect(0, 0, Width, Height), () =>
    {
        c.At(0, 0, .75f, () => ParadeNight.Sky(c, new Random(8)));
        Scenery.Hill(c, "M-20,190 C90,150 200,166 300,178 C400,150 480,160 560,186 L560,430 L-20,430Z", Tone.Of("#5A58C0"));
        Scenery.Hill(c, "M-20,222 C140,206 400,206 560,222 L560,430 L-20,430Z", Tone.Of("#58B88A"));
        ParadeNight.LampString(c, -20, 20, 280, 12, 40);
        ParadeNight.LampString(c, 260, 12, 560, 20, 40);
    });

    /// <summary>Fresh, tired, spoilt.</summary>
    private static void Berries(SKCanvas c)
    {
        for (int i = 0; i < 3; i++) Turn(c, i, () => ThemeBlocks.Berry(c, Element.Red, i));
        c.At(132, 322, .46f, () => IconBook.Paint(c, "heart"), -8);
        c.At(488, 322, .5f, () => IconBook.Paint(c, "storm"), 8);
    }

    /// <summary>He laughs three times, and then somebody is cursed.</summary>
    private static void Clowns(SKCanvas c)
    {
        for (int i = 0; i < 3; i++) Turn(c, i, () => ThemeBlocks.Clown(c, Element.Purple));
        c.At(488, 322, .5f, () => IconBook.Paint(c, "storm"), 8);
    }

    private static void Turn(SKCanvas c, int number, Action block)
    {
        float x = 96 + (number * 174);
        c.At(x, Line, 1.04f, block);
        if (number < 2) Arrow(c, x + 68);
    }

    /// <summary>One among two glims of its colour is a move more.</summary>
    private static void Stalls(SKCanvas c)
    {
        c.At(78, Line, .9f, () => Blocks.Draw(c, Element.Red));
        c.At(168, Line, .9f, () => ThemeBlocks.Supplies(c, Element.Red));
        c.At(258, Line, .9f, () => Blocks.Draw(c, Element.Red));
        Arrow(c, 314);
        c.At(398, Line, .72f, () => BattleSprites.Moves(c));
        c.Title("+1", 470, Line, 48, SKColors.White, Palette.Ink);
    }

    /// <summary>Mana, strength for a colour, strength for all, and a splash for the others.</summary>
    private static void Gifts(SKCanvas c)
    {
        (Action<SKCanvas, Element> Block, Element Color, string Icon)[] gifts =
        [
            (ThemeBlocks.RiceCake, Element.Blue, "boost_mana"), (ThemeBlocks.Pumpkin, Element.Yellow, "boost_power"),
            (ThemeBlocks.Charm, Element.Green, "boost_power"), (ThemeBlocks.Poison, Element.Purple, "arena"),
        ];
        for (int i = 0; i < gifts.Length; i++)
        {
            float x = 84 + (i * 122);
            c.At(x, Line, .98f, () => gifts[i].Block(c, gifts[i].Color));
            c.At(x + 36, Line + 34, .42f, () => IconBook.Paint(c, gifts[i].Icon), 8);
        }
    }

    private static void Arrow(SKCanvas c, float x) => c.Toy(Shape.Round(5, (x, Line - 16), (x + 36, Line), (x, Line + 16)), Palette.Gold, 3, 5);
}
