using ContentBuilder.Art;
using ContentBuilder.Board;
using ContentBuilder.Icons;
using ContentBuilder.Posters;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>The guild's house, open like a dolls' house: each room is something to do together. Its people are figures of the layout.</summary>
internal static class GuildHouse
{
    private const float Left = 24, Right = 696, Beam = 22, LoftFloor = 480, HallFloor = 840, Ground = 1112;

    private static readonly Tone Mint = Tone.Of("#36B8A0"), Oak = Tone.Of("#D99A5E");

    public static readonly Picture Picture = new("guild_house", 720, 1280, Paint);

    private static void Paint(SKCanvas c)
    {
        var area = new SKRect(0, 0, 720, 1280);
        Scenery.Sky(c, area, 110, 110);
        foreach (var (x, y, s, flip) in new[] { (96f, 250f, .55f, false), (640f, 214f, .6f, true) }) Scenery.Cloud(c, x, y, s, .25f, flip);
        Scenery.Hill(c, "M-20,1096 C160,1070 560,1070 740,1096 L740,1300 L-20,1300Z", Scenery.Meadow);
        Scenery.Turf(c, new SKRect(0, 1130, 720, 1280), 5, 46);

        using (var shell = Shape.Round(12, (Left - 16, 420), (360, 130), (Right + 16, 420), (Right + 16, Ground + 26), (Left - 16, Ground + 26)))
        {
            c.Drop(shell, 14, .4f);
            c.Toy(shell, Palette.Wood, 3.6f, 12);
        }
        using (var loft = Shape.Round(8, (Left, LoftFloor), (Left, 424), (360, 148), (Right, 424), (Right, LoftFloor)))
        {
            c.Inside(loft, () =>
            {
                Chamber(c, new SKRect(Left, 140, 350, LoftFloor), Tone.Of("#8FA8EC"), Oak, 44, () => WarRoom(c));
                Chamber(c, new SKRect(370, 140, Right, LoftFloor), Tone.Of("#C6A6EE"), Oak, 44, () => Lookout(c));
                Chimney(c);
            });
            Shade(c, loft);
        }
        Room(c, new SKRect(Left, LoftFloor + Beam, Right, HallFloor), Tone.Of("#A8DCC8"), Tone.Of("#C98E5E"), 70, () => Hall(c));
        Room(c, new SKRect(Left, HallFloor + Beam, 350, Ground), Tone.Of("#A8D8FF"), Oak, 56, () => Shop(c));
        Room(c, new SKRect(372, HallFloor + Beam, Right, Ground), Tone.Of("#FFD9A0"), Tone.Of("#E8C890"), 74, () => Yard(c));
        foreach (float y in new[] { LoftFloor, HallFloor, Ground }) c.Toy(Shape.Box(Left - 16, y, Right - Left + 32, Beam, 5), Palette.Wood with { Base = Palette.Wood.Light }, 3, 7);
        c.Toy(Shape.Box(349, HallFloor + Beam, 24, Ground - HallFloor - Beam, 4), Palette.Wood, 3, 7);

        using (var roof = Shape.Round(10, (-34, 412), (360, 96), (754, 412), (754, 466), (360, 152), (-34, 466)))
        {
            c.Drop(roof, 12, .42f);
            Town.Roof(c, roof, Mint, 19);
        }
        foreach (var (x, s) in new[] { (14f, .62f), (700f, .66f) }) Scenery.Bush(c, x, Ground + 44, s);
        Scenery.Sunlight(c, area, 110, 110, 4);
    }

    private static void Room(SKCanvas c, SKRect r, Tone wall, Tone floor, float depth, Action furnish)
    {
        using var frame = Shape.Box(r.Left, r.Top, r.Width, r.Height, 6);
        c.Inside(frame, () => Chamber(c, r, wall, floor, depth, furnish));
        Shade(c, frame);
    }

    /// <summary>Back wall, floor and what stands there. The floor is seen from a little above.</summary>
    private static void Chamber(SKCanvas c, SKRect r, Tone wall, Tone floor, float depth, Action furnish)
    {
        float edge = r.Bottom - depth;
        c.Fade(Shape.Box(r.Left, r.Top, r.Width, r.Height, 0), Ink.Mix(wall.Base, wall.Shade, .5f), wall.Base, Ink.Mix(wall.Base, wall.Light, .6f));
        for (float x = r.Left + 6; x < r.Right; x += 36) c.Flat(Shape.Box(x, r.Top, 15, r.Height, 0), wall.Light.Fade(.32f));
        c.Toy(Shape.Box(r.Left - 6, edge - 12, r.Width + 12, 14, 4), Palette.Wood, 2.2f, 4);
        c.Fade(Shape.Box(r.Left, edge, r.Width, depth, 0), floor.Shade, floor.Base, Ink.Mix(floor.Base, floor.Light, .5f));
        for (int i = -9; i < 10; i++) c.Line($"M{r.MidX + i * 40},{edge} L{r.MidX + i * 62},{r.Bottom}", floor.Deep.Fade(.5f), 2.4f);
        c.Flat(Shape.Box(r.Left - 10, edge - 4, r.Width + 20, 16, 0), Palette.Ink.Fade(.26f), 6);
        furnish();
    }

    /// <summary>Dark corners make a room out of a box.</summary>
    private static void Shade(SKCanvas c, SKPath room) => c.Inside(room, () =>
    {
        Brush.Edge(c, room, Palette.Ink.Fade(.5f), 4, 12, 12);
        c.Rim(room, Palette.Wood.Line, 5);
    });

    private static void Lamp(SKCanvas c, float x, float top, float y)
    {
        c.Line($"M{x},{top} L{x},{y - 20}", Palette.Ink, 3.4f);
        c.Halo(x, y + 8, 96, Palette.Sun, .8f);
        c.Thing("lamp", x, y, .52f);
    }

    /// <summary>A map with both castles on it.</summary>
    private static void WarRoom(SKCanvas c)
    {
        Lamp(c, 238, 200, 286);
        foreach (var (x, y, tone) in new[] { (156f, 318f, Palette.Blue), (308f, 250f, Palette.Red) }) c.At(x, y, .52f, () => Scenes.Room.Banner(c, 0, 0, tone));
        c.At(214, 486, 1, () =>
        {
            c.Ground(0, -14, 250, .35f);
            foreach (float leg in new[] { -92f, 92f }) c.Toy(Shape.Limb(leg, -54, 8, leg * 1.05f, -16, 7), Palette.Wood, 2.8f);
            c.Toy(Shape.Round(8, (-104, -84), (104, -84), (122, -52), (-122, -52)), Palette.Wood with { Base = Palette.Wood.Light }, 3, 7);
            c.Flat(Shape.Round(6, (-92, -80), (92, -80), (106, -58), (-106, -58)), Scenery.Meadow.Base);
            c.Line("M-60,-68 C-20,-78 10,-58 62,-70", Palette.Cream.Base, 5);
            c.At(-62, -98, .6f, () => CastleIcons.Castle(c, Palette.Blue, 0));
            c.At(62, -98, .6f, () => CastleIcons.Castle(c, Palette.Red, 0));
        });
    }

    /// <summary>A round window, a telescope, and somebody who looks back.</summary>
    private static void Lookout(SKCanvas c)
    {
        using (var pane = Shape.Oval(486, 352, 78, 78))
        {
            c.Rim(pane, Palette.Gold.Line, 24);
            c.Rim(pane, Palette.Gold.Base, 17);
            c.Rim(pane, Palette.Gold.Light, 5);
            c.Fade(pane, SKColor.Parse("#3A2E8C"), SKColor.Parse("#8A5AD8"), SKColor.Parse("#FF9C8C"));
            c.Inside(pane, () =>
            {
                c.Halo(520, 310, 40, Palette.Sun, .8f);
                c.At(480, 476, .9f, () => Cast.Alone(c, "Captain Gloomfin"));
                Brush.Edge(c, pane, Palette.Ink.Fade(.6f), 3, 5, 7);
            });
        }
        c.At(606, 476, 1, () =>
        {
            c.Ground(0, -12, 110, .35f);
            foreach (float foot in new[] { -32f, 0f, 32f }) c.Toy(Shape.Limb(0, -62, 5, foot, -12, 4), Palette.Wood, 2.6f);
            c.At(0, -70, 1, () =>
            {
                c.Toy(Shape.Limb(-46, 0, 17, 30, 0, 12), Palette.Gold, 3, 6, .3f);
                c.Toy(Shape.Limb(24, 0, 9, 50, 0, 9), Palette.Red, 2.8f, 5);
                c.Toy(Shape.Oval(-56, 0, 8, 19), Palette.Blue, 3, 5, .4f);
            }, 26);
        });
    }

    private static void Chimney(SKCanvas c)
    {
        c.Toy(Shape.Box(322, 130, 76, 370, 6), Palette.Stone, 3.2f, 12);
        for (int row = 0; row < 9; row++)
            for (int i = 0; i < 2; i++) c.Flat(Shape.Box(328 + i * 36 - row % 2 * 12, 142 + row * 38, 30, 27, 7), (i + row) % 2 == 0 ? Palette.Stone.Light.Fade(.5f) : Palette.Stone.Shade.Fade(.4f));
    }

    /// <summary>Faces of members, the fire with the guild's mark above it, today's puzzle on the table, and what was won.</summary>
    private static void Hall(SKCanvas c)
    {
        Town.Bunting(c, 20, 512, 360, 512, 20);
        Town.Bunting(c, 360, 512, 700, 512, 20);
        foreach (var (name, x, y, s) in new[] { ("Bram", 84f, 584f, .42f), ("Marla", 150f, 572f, .48f), ("Finn", 212f, 592f, .4f), ("Luna", 110f, 646f, .38f), ("Clover", 180f, 652f, .42f) }) Frame(c, name, x, y, s);
        c.At(360, 770, .84f, () => Scenes.Room.Fireplace(c, 0, 0));
        c.Thing("fire", 360, 706, 1.05f);
        c.At(584, 600, 1, () => Scenes.Room.Shelf(c, -86, 0, 172, ["honor_coin", "gold_pile", "league_coin"]));
        c.At(584, 672, 1, () => Scenes.Room.Shelf(c, -86, 0, 172, ["helmet", "chest_gold", "vase"]));
        Sofa(c, 130, 800);
        c.At(594, 786, 1, () =>
        {
            c.Ground(0, 4, 130, .35f);
            c.Toy(Shape.Box(-40, -40, 80, 44, 7), Palette.Red, 3, 7);
            c.Toy(Shape.Box(-46, -46, 92, 13, 5), Palette.Gold, 2.8f, 4);
            c.Halo(0, -86, 70, Palette.Sun, .7f);
            c.At(0, -84, .94f, () => PlaceIcons.Trophy(c));
        });
        c.At(664, 812, .44f, () => Scenes.Room.Plant(c, 0, 0));
        c.Halo(360, 750, 230, SKColor.Parse("#FFB04A"), .5f);
        GameTable(c, 360, 822);
    }

    private static void Frame(SKCanvas c, string name, float x, float y, float scale) => c.At(x, y, scale, () =>
    {
        c.Drop(Shape.Oval(0, 0, 62, 62), 8, .4f);
        c.Toy(Shape.Oval(0, 0, 62, 62), Palette.Gold, 6, 10, .2f);
        Cast.Face(c, name);
    });

    private static void Sofa(SKCanvas c, float x, float y)
    {
        c.Ground(x, y, 190, .38f);
        c.Toy(Shape.Box(x - 84, y - 84, 168, 62, 22), Palette.Red, 3.2f, 12);
        c.Toy(Shape.Box(x - 72, y - 44, 144, 36, 12), Palette.Red with { Base = Ink.Mix(Palette.Red.Base, Palette.Red.Light, .5f) }, 3, 9);
        foreach (float arm in new[] { -94f, 62f }) c.Toy(Shape.Box(x + arm, y - 60, 32, 56, 14), Palette.Red, 3.2f, 10);
    }

    private static void GameTable(SKCanvas c, float x, float y)
    {
        c.Ground(x, y, 250, .45f);
        foreach (float leg in new[] { -82f, 82f }) c.Toy(Shape.Limb(x + leg, y - 46, 9, x + leg * 1.1f, y + 2, 8), Palette.Wood, 3);
        c.Toy(Shape.Oval(x, y - 50, 130, 34), Palette.Wood with { Light = Palette.Wood.Shade, Base = Palette.Wood.Deep }, 3.2f, 7);
        c.Toy(Shape.Oval(x, y - 60, 130, 33), Palette.Wood with { Base = Palette.Wood.Light }, 3.2f, 9);
        c.Toy(Shape.Round(7, (x - 74, y - 84), (x + 74, y - 84), (x + 92, y - 42), (x - 92, y - 42)), Palette.Gold, 3, 5);
        c.Flat(Shape.Round(5, (x - 67, y - 79), (x + 67, y - 79), (x + 83, y - 47), (x - 83, y - 47)), Palette.Navy.Base);
        Element[] back = [Element.Red, Element.Yellow, Element.Blue, Element.Green], front = [Element.Purple, Element.Green, Element.Red, Element.Yellow];
        for (int i = 0; i < 4; i++) c.At(x - 51 + i * 34, y - 78, .34f, () => Blocks.Draw(c, back[i]));
        for (int i = 0; i < 4; i++) c.At(x - 60 + i * 40, y - 58, .4f, () => Blocks.Draw(c, front[i]));
    }

    private static void Shop(SKCanvas c)
    {
        Scenes.Room.Shelf(c, 60, 930, 250, ["potion", "gift", "chest_gold", "skillbook_attacker"]);
        c.At(232, 1084, .56f, () => Scenes.Room.Counter(c, -190, -90, 380, Palette.Blue));
        c.Thing("guild_coin", 190, 984, .5f);
        c.Thing("ticket_hero", 252, 984, .56f);
        c.At(324, 1096, .42f, () => Scenes.Room.Plant(c, 0, 0));
    }

    /// <summary>Where friends may hit each other.</summary>
    private static void Yard(SKCanvas c)
    {
        Town.Bunting(c, 372, 872, 696, 872, 16);
        foreach (float x in new[] { 428f, 646f })
        {
            c.Toy(Shape.Oval(x, 946, 32, 32), Palette.Red, 3, 7);
            c.Toy(Shape.Oval(x, 946, 21, 21), Palette.Cream, 2, 4);
            c.Toy(Shape.Oval(x, 946, 10, 10), Palette.Red, 2, 3);
        }
        c.At(536, 950, .62f, () => c.Thing("shield", 0, 0, 1.2f));
        c.Toy(Shape.Oval(534, 1078, 136, 26), Palette.Blue, 3, 7);
        c.Rim(Shape.Oval(534, 1076, 112, 19), Palette.Cream.Base, 4);
        foreach (float y in new[] { 1000f, 1020f }) c.Line($"M384,{y} C440,{y + 7} 630,{y + 7} 686,{y}", Palette.Red.Base, 5);
        foreach (float x in new[] { 388f, 680f }) c.Toy(Shape.Limb(x, 986, 7, x, 1052, 7), Palette.Gold, 3, 5);
    }
}
