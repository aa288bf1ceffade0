using ContentBuilder.Art;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Frames, flags and title plates of the players' profiles, each also as the icon of its item.</summary>
internal static class ProfileSprites
{
    private static readonly (string Name, Tone Tone, Action<SKCanvas> Stud, Action<SKCanvas>? Crest)[] PortraitFrames =
    [
        ("wood", Palette.Wood, static c => Tokens.Ball(c, Frames.Bronze), null),
        ("clover", Palette.Green, static c => Board.Blocks.Draw(c, Element.Green), null),
        ("silver", Palette.Steel, Icon("dia"), null),
        ("moth", Palette.Purple, Tokens.Moon, Icon("moth")),
        ("cloud", Palette.Blue, static c => Scenery.Cloud(c, 0, 12, .5f), Icon("kite")),
        ("gold", Palette.Gold, Tokens.Star, Icon("crown")),
        ("copper", Frames.Bronze, Icon("gear"), Icon("ore")),
        ("lantern", Palette.Red, Tokens.Lantern, Icon("fire")),
        ("shell", Tone.Of("#36B8A0"), Tokens.Moon, Icon("shell")),
        ("feather", Palette.Steel, static c => Scenery.Cloud(c, 0, 12, .5f), Icon("boost_feather")),
        ("night", Palette.Navy, Tokens.Star, Icon("sleep")),
    ];

    private static readonly (string Name, Tone Tone, string Device)[] Flags =
    [
        ("town", Palette.Red, "lantern"), ("meadow", Palette.Green, "flower"), ("lodge", Palette.Wood, "guild"), ("compass", Tone.Of("#36B8A0"), "expedition_coin"),
        ("kite", Palette.Blue, "kite"), ("laurel", Palette.Purple, "league"), ("castle", Tokens.Rose, "guild_war"), ("moon", Palette.Navy, "sleep"),
        ("fish", Palette.Blue, "fish"), ("feather", Palette.Steel, "boost_feather"), ("bedside", Palette.Purple, "lamp"),
    ];

    private static readonly (string Name, Tone Tone)[] Plates = [("plain", Palette.Wood), ("silver", Palette.Steel), ("gold", Palette.Gold), ("royal", Palette.Purple)];

    public static IEnumerable<Sprite> All() =>
    [
        // Whose frame is unknown.
        new("user_info_edge_01", 180, 180, static c => c.At(90, 90, 1, () => Insignia.Frame(c, Palette.Gold, static _ => { }, null))),
        .. PortraitFrames.SelectMany(static frame => WithIcons($"user_frame_{frame.Name}", 180, 180, c => Insignia.Frame(c, frame.Tone, frame.Stud, frame.Crest))),
        .. Flags.SelectMany(static flag => WithIcons($"user_flag_{flag.Name}", 114, 152, c => Insignia.Flag(c, flag.Tone, () => IconBook.Paint(c, flag.Device)))),
        .. Flags.Select(static flag => UiSprites.Sliced($"user_flag_bar_{flag.Name}", 48, 14, new Border(18, 0, 18, 0), (c, r) => Panels.Card(c, r, flag.Tone, 7, 2.4f))),
        .. Plates.Select(static (plate, rank) => new Sprite($"user_title_{plate.Name}", 256, 60, c => c.At(128, 30, 1, () => Insignia.Plate(c, plate.Tone, rank, 208)))),
        .. Plates.SelectMany(static (plate, rank) => IconSprites.OfItem($"user_title_{plate.Name}", c => SmallPlate(c, plate.Tone, rank))),
    ];

    private static Action<SKCanvas> Icon(string name) => c => IconBook.Paint(c, name);

    /// <summary>A scribble stands for the title.</summary>
    private static void SmallPlate(SKCanvas c, Tone tone, int rank) => c.At(0, 2, rank < 2 ? 1.05f : .86f, () =>
    {
        Insignia.Plate(c, tone, rank, 76);
        c.Line("M-20,0 q5,-10 10,0 t10,0 t10,0 t10,0", Palette.TextBrown, 3.4f);
    });

    private static IEnumerable<Sprite> WithIcons(string name, float width, float height, Action<SKCanvas> paint) =>
    [
        new(name, width, height, c => c.At(width / 2, height / 2, 1, () => paint(c))),
        .. IconSprites.OfItem(name, c => c.At(0, 0, 108 / MathF.Max(width, height), () => paint(c))),
    ];
}
