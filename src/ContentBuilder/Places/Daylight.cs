using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>
/// Hour and weather: one light for everything in a picture.
/// </summary>
/// <param name="Sky">From above to the horizon.</param>
/// <param name="Sun">Of the glow round sun or moon, and of the light on the ground.</param>
/// <param name="Key">Every colour is multiplied by it.</param>
/// <param name="Air">What distance turns into.</param>
/// <param name="Shade">Of the picture's corners.</param>
internal sealed record Daylight(SKColor[] Sky, SKColor Sun, SKColor Key, SKColor Air, SKColor Shade)
{
    private static readonly Dictionary<string, Daylight> Hours = new()
    {
        ["noon"] = Of("#2C97F2 #5FC0FF #A6E4FF #E9FAF4", "#FFF3B8", "#FFFFFF", "#B2E4FF", "#4A3CC0"),
        ["morning"] = Of("#4F9FEA #93CDFB #FFE2C6 #FFCFA6", "#FFE9B0", "#FFF4E0", "#FFE0CC", "#5A48C0"),
        ["evening"] = Of("#4E59C4 #A06CC6 #FF9686 #FFD088", "#FFD27A", "#FFE0B8", "#FFB592", "#4A2C90"),
        ["dusk"] = Of("#2C2E8C #5A49B8 #B56AC4 #FF9FA4", "#FFB48A", "#CDB4FA", "#A274CC", "#2A1C70"),
        ["night"] = Of("#10174E #232C7C #4450B0 #7C7EDA", "#C8D4FF", "#A6A6F6", "#4E5ABC", "#10104A"),
        ["moonlit"] = Of("#161E62 #2C3690 #5058BC #8A86DE", "#D8DCFF", "#DAD2FF", "#5A62C4", "#14145A"),
        ["storm"] = Of("#41609E #6B90BE #A4C6D4 #D8E8DC", "#F4FBE8", "#D2E0F0", "#AECBD8", "#2C3478"),
        ["snow"] = Of("#6FB2EE #A8D6FA #DCF0FF #FFF6EC", "#FFFBE6", "#F4F8FF", "#D6ECFF", "#4C5CC8"),
        ["cave"] = Of("#2C2A70 #42489C #5A78C0 #7CA8D0", "#BFEFFF", "#D6D0FA", "#5C74C0", "#1C1658"),
        ["embers"] = Of("#3A2258 #6A3468 #B4525C #FF9A58", "#FFB45A", "#FFD0B4", "#B4606C", "#2E1450"),
        ["lamps"] = Of("#5A3A5E #8A5A5C #C88A5C #E8B070", "#FFC867", "#FFF0DC", "#C88C68", "#3A1C58"),
    };

    public static Daylight? Find(string hour) => Hours.GetValueOrDefault(hour);

    public static string Names => string.Join(", ", Hours.Keys);

    private static Daylight Of(string sky, string sun, string key, string air, string shade) =>
        new([.. sky.Split(' ').Select(SKColor.Parse)], SKColor.Parse(sun), SKColor.Parse(key), SKColor.Parse(air), SKColor.Parse(shade));

    /// <summary>Light and distance for one plane: colours are multiplied by the key, then mixed with air.</summary>
    public SKColorFilter Through(float air)
    {
        float keep = 1 - air;
        // A little light is left in the darkest colour, so that nights stay violet and never turn black.
        float lift = .05f * (1 - (Key.Red + Key.Green + Key.Blue) / 765f);
        return SKColorFilter.CreateColorMatrix(
        [
            keep * Key.Red / 255f, 0, 0, 0, air * Air.Red / 255f + lift,
            0, keep * Key.Green / 255f, 0, 0, air * Air.Green / 255f + lift,
            0, 0, keep * Key.Blue / 255f, 0, air * Air.Blue / 255f + lift * 2,
            0, 0, 0, 1, 0,
        ]);
    }
}
