using ContentBuilder.Art;
using ContentBuilder.Kit;
using ContentBuilder.Places;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>The scenes of events and news, by name.</summary>
internal static class TableauBook
{
    public static readonly IReadOnlyDictionary<string, Tableau> All = new Dictionary<string, Tableau>
    {
        ["welcome"] = new(Palette.Red, Field("meadow"), "mayor", "gift_red", static c =>
        {
            Town.Bunting(c, -340, -262, 340, -262, 14);
            c.Figure("granny", -250, .86f);
            c.Figure("mayor", -130, .95f);
            c.Figure("twin", 140, .9f, flip: true);
            c.Figure("baker", 250, .86f, flip: true);
            c.At(6, -48, .95f, () => Heap.Draw(c, "gift_red", "gift", "gift_green"));
        }),
        ["tales"] = new(Palette.Purple, Field("wood"), "gus", "library", static c =>
        {
            c.Halo(0, -50, 190, Palette.Sun, .7f);
            c.Figure("Gus", -150, 1.05f);
            c.Standing("lamp", 0, 1.1f);
            c.Shining("library", 10, -190, .75f, -8);
            c.Figure("drip", 130, .82f, flip: true);
            c.Figure("twin", 240, .82f, flip: true);
        }),
        ["pantry"] = new(Palette.Yellow, AtCounter(Room.Shop, 190), "rosa", "gift", static c =>
        {
            c.Figure("Rosa", -190, 1.05f);
            c.At(110, -64, 1.3f, () => Heap.Draw(c, "gift", "gift_red", "gift_green", "honey", "cake"));
        }),
        ["kites"] = new(Palette.Blue, Field("meadow"), "finn", "kite", static c =>
        {
            c.Line("M-120,-80 Q0,-90 70,-160", Palette.Ink.Fade(.6f), 2);
            c.Figure("finn", -160, 1.05f);
            c.Thing("kite", 76, -180, 1.5f, 14);
            c.At(240, -170, 1.4f, () => Wilds.Isles.Kite(c, 0, 0, Palette.Purple));
            c.At(-280, -210, 1.1f, () => Wilds.Isles.Kite(c, 0, 0, Palette.Green));
        }),
        ["first_steps"] = new(Palette.Green, Field("meadow"), "pip", "boots", static c =>
        {
            foreach (var (x, y, size) in new[] { (60f, 0f, 1.5f), (170f, -26f, 1.15f), (260f, -48f, .85f) }) c.At(x, y, size, () => Town.Lamp(c));
            c.Figure("Pip", -150, 1.08f);
            c.Shining("lantern", -270, -150, .7f, -10);
        }),
        ["partner"] = new(Palette.Blue, Field("arena"), "fern", "heart", static c =>
        {
            c.Figure("Bram", -200);
            c.Figure("Sela", 200, flip: true);
            c.Figure("Fern", 0, 1.04f, y: 6);
        }),
        ["partner_bram"] = Training("Bram", Palette.Yellow, Field("mine"), "Pebbling", "anvil"),
        ["partner_fern"] = Training("Fern", Palette.Green, Field("meadow"), "Pricklet", "flower"),
        ["partner_sela"] = Training("Sela", Palette.Blue, Field("arena"), "Jelly", "shield"),
        ["cake"] = new(Tokens.Rose, AtCounter(Room.Tavern, 190), "rosa", "birthday_cake", static c =>
        {
            c.Figure("Rosa", -200);
            c.Halo(0, -110, 170, Palette.Sun, .8f);
            c.Standing("birthday_cake", 0, 2);
            c.Figure("pip", 200, flip: true);
        }),
        ["fair"] = new(Palette.Yellow, Field("meadow"), "barley", "event_coin", static c =>
        {
            c.At(-210, -14, .76f, () => Stall.All[0].Paint(c));
            c.At(215, -14, .76f, () => Stall.All[2].Paint(c));
            c.Figure("Barley", -10, 1.04f, y: 6);
            foreach (var (x, y) in new[] { (-104f, -226f), (104f, -220f), (110f, -20f) }) c.Shining("event_coin", x, y, .5f, x / 8);
        }),
        ["fair_shop"] = Shop("barley", Palette.Yellow, "event_coin", "bread", "apple"),
        ["comet"] = new(Palette.Navy, Night, "luna", "comet", static c =>
        {
            c.At(160, -20, .58f, () => Town.Tower(c));
            c.Shining("comet", 10, -190, 1.35f);
            c.Figure("Luna", -180, .98f);
        }),
        ["comet_shop"] = Shop("luna", Palette.Navy, "comet", "event_coin", "potion_purple"),
        ["find_way"] = new(Palette.Green, Field("island"), "postie", "signpost", static c =>
        {
            c.Figure("miner", -255, .82f, flip: true);
            c.Figure("postie", -145, .9f);
            c.Standing("signpost", 0, 2.1f);
            c.Figure("granny", 150, .9f, flip: true);
            c.Figure("twin", 255, .82f);
        }),
        ["road"] = new(Palette.Purple, ThreeChapters, "pip", "lantern", static c =>
        {
            ParadeNight.LampString(c, -340, -256, 340, -256, 50);
            foreach (float x in new[] { -110f, 110f }) c.At(x, 4, 1.6f, () => Town.Lamp(c));
            c.Figure("Pip", -225, .9f);
            c.Figure("Madame Moth", 0, .8f);
            c.Figure("The Clockwork Toad", 230, .72f, flip: true);
        }),
        ["busy_week"] = new(Palette.Green, Field("island"), "toby", "bag", static c =>
        {
            c.Standing("bag", -230, 1.2f);
            c.Figure("Toby", -80);
            c.Shining("campaign", 140, -120, 1.6f, 8);
        }),
        ["league"] = new(Palette.Red, Field("arena"), "Leo", "league", static c =>
        {
            c.Figure("Leo", -190);
            c.Halo(110, -90, 160, Palette.Sun, .9f);
            c.Standing("league", 110, 1.5f);
            foreach (var (x, y, step) in new[] { (-10f, -150f, 1), (110f, -208f, 5), (236f, -150f, 3) })
                c.At(x, y, .9f, () => Emblems.League(c, Emblems.Leagues[step].Tone, step));
        }),
        ["clouds"] = new(Palette.Blue, Field("island"), "Viola", "sky_island", static c =>
        {
            c.At(190, -20, .56f, () => Town.Tower(c));
            c.Figure("Viola", -190, 1.04f);
            c.Shining("sky_island", 0, -180, 1.3f, -6);
        }),
        ["forge"] = new(Palette.Red, Field("mine"), "Bram", "anvil", static c =>
        {
            c.Halo(0, -70, 190, Palette.Sun, .8f);
            c.Figure("Bram", -180, 1.06f);
            c.Standing("anvil", 0, 1.7f);
            c.Figure("Otto", 190, flip: true);
            foreach (var (x, y, thing) in new[] { (-70f, -190f, "helmet"), (70f, -200f, "bow") }) c.Shining(thing, x, y, .8f, x / 6);
        }),
        ["lodge"] = new(Palette.Green, Indoors(Room.Guild, 380), "dot", "guild", static c =>
        {
            c.Figure("Juno", -250, .86f);
            c.Figure("dot", -120, .95f);
            c.Shining("guild", 10, -170, 1.4f);
            c.Figure("Moss", 130, .95f, flip: true);
            c.Figure("Fern", 250, .86f, flip: true);
        }),
        ["tea_time"] = new(Palette.Blue, Indoors(Room.Guild, 380), "drip", "teapot", static c =>
        {
            c.Figure("Drip", -200, 1.1f);
            c.Standing("teapot", 10, 1.5f);
            c.Standing("tea", 130, .7f);
            c.Shining("boost_time", 220, -160, 1.2f, 8);
        }),
        ["calendar"] = new(Palette.Purple, Indoors(Room.Library, 330), "hazel", "calendar", static c =>
        {
            c.Figure("Hazel", -190, 1.05f);
            c.At(110, -122, 1, () => StampedMonth(c), 3);
        }),
        ["saves"] = new(Palette.Green, Indoors(Room.Library, 330), "hazel", "library", static c =>
        {
            c.Figure("Hazel", -170, 1.05f);
            c.At(110, -76, 1.4f, () => Heap.Draw(c, "library", "chest_gold", "key"));
        }),
        ["draws"] = new(Palette.Blue, AtCounter(Room.Tavern, 190), "clover", "ticket_hero", static c =>
        {
            c.Figure("Marla", -215, .88f);
            c.At(0, -76, 1.15f, () => Heap.Draw(c, "ticket_hero", "ticket_tavern", "ticket_legend"));
            c.Figure("Clover", 215, .96f, flip: true);
        }),
        ["parade"] = new(Palette.Purple, Field("parade"), "Madame Moth", "moth", static c =>
        {
            c.Figure("Madame Moth", -160, .95f);
            c.Figure("Mothling", 10, .7f);
            c.Figure("Old Hush", 180, .95f, flip: true);
        }),
    };

    /// <summary>The files that describe the battlefields.</summary>
    public static readonly string[] PlaceFiles = [.. new ContentFolder(Path.Combine(Repository.FindRoot(), "content")).Files("Places", "*.txt").Where(static file => Path.GetFileName(file).StartsWith("field_", StringComparison.Ordinal) || Path.GetFileName(file) == "modes.txt")];

    private static readonly Lazy<Dictionary<string, Place>> Places = new(static () => PlaceBook.Read(PlaceFiles).ToDictionary(static place => place.Name));

    /// <summary>An event happens where the game is played.</summary>
    private static Action<SKCanvas> Field(string name) => c => Places.Value["field_" + name].Paint(c);

    private static Tableau Training(string hero, Tone tone, Action<SKCanvas> place, string partner, string icon) => new(tone, place, hero, icon, c =>
    {
        // The right side stays free for what the hero says.
        c.Standing(icon, -290, .8f);
        c.Figure(partner, 170, .6f, flip: true);
        c.Figure(hero, -160, 1.04f);
    });

    private static Tableau Shop(string keeper, Tone tone, params string[] goods) => new(tone, AtCounter(Room.Shop, 190), keeper, goods[0], c =>
    {
        c.Figure(keeper, -210, .98f);
        c.At(140, -56, 1.1f, () => Heap.Draw(c, goods));
    });

    /// <summary>A room is twice as high as a place; <paramref name="top"/> is where the part begins that is shown.</summary>
    private static Action<SKCanvas> Indoors(Room room, float top) => c => c.At(0, -top, 1, () => room.Paint(c));

    /// <summary>The room fades behind a counter, on which the scene stands.</summary>
    private static Action<SKCanvas> AtCounter(Room room, float top) => c =>
    {
        Scenery.Tinted(c, Palette.Cream.Base, .3f, () => Indoors(room, top)(c));
        Panels.Card(c, new SKRect(-20, 396, 740, 660), Palette.Wood with { Base = Palette.Wood.Light }, 0);
    };

    private static void Night(SKCanvas c)
    {
        c.At(720, 110, 1, () => ParadeNight.Sky(c, new Random(4)), flip: true);
        Scenery.Hill(c, "M-20,380 C140,340 300,372 400,366 C540,340 640,352 760,376 L760,700 L-20,700Z", Tone.Of("#4C7CB0"));
    }

    private static void ThreeChapters(SKCanvas c)
    {
        Action<SKCanvas>[] chapters = [Field("meadow"), Field("wood"), Field("mine")];
        foreach (var (i, paint) in chapters.Index()) c.Inside(SKRect.Create(i * 240, 0, 241, 640), () => paint(c));
    }

    private static void StampedMonth(SKCanvas c)
    {
        const int Columns = 5, Days = 15, Stamped = 8;
        Panels.Card(c, new SKRect(-150, -112, 150, 108), Palette.Cream);
        Panels.Card(c, new SKRect(-150, -112, 150, -66), Palette.Red, 16);
        foreach (float x in new[] { -90f, 90f }) c.Toy(Shape.Box(x - 7, -128, 14, 36, 7), Palette.Gold, 2.6f);
        for (int day = 0; day < Days; day++)
        {
            float x = ((day % Columns) - 2) * 56, y = -32 + (day / Columns * 52);
            c.Flat(Shape.Box(x - 24, y - 22, 48, 44, 10), Palette.Cream.Shade);
            if (day < Stamped) c.At(x, y, .36f, () => Tokens.PawPrint(c), day % 2 == 0 ? 12 : -10);
            if (day == Days - 1) c.Thing("gift_red", x, y, .48f);
        }
    }
}
