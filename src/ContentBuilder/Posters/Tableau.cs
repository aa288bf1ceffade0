using ContentBuilder.Art;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>A little scene that stands for an event or a piece of news, in all the shapes in which it is shown.</summary>
/// <param name="Tone">Of frame and ground.</param>
/// <param name="Place">Paints a battlefield, or anything else of 720 x 640 on which one can stand at a height of 430.</param>
/// <param name="Host">Whose face stands for the scene where there is little room.</param>
/// <param name="Icon">What stands for it there.</param>
/// <param name="Play">Paints who and what is there, up to 300 to either side of (0, 0) and 250 above it.</param>
internal sealed record Tableau(Tone Tone, Action<SKCanvas> Place, string Host, string Icon, Action<SKCanvas> Play)
{
    private const float PlaceWidth = 720, PlaceFloor = 430;

    public Picture Tab(string name) => Placard.Of(name, 200, 96, Tone, c =>
    {
        Frames.Ground(c, new SKRect(0, -40, 200, 140), Tone);
        c.At(54, 48, .76f, () => Cast.Face(c, Host));
        c.Thing(Icon, 144, 48, .72f, 6);
    });

    public Picture Button(string name) => new(name, 96, 96, c =>
    {
        using var disc = Shape.Oval(48, 46, 41, 41);
        c.Drop(disc, 2, .4f);
        c.Toy(disc, Palette.Gold, 3, 4);
        c.Toy(Shape.Oval(48, 46, 34, 34), Tone with { Base = Tone.Light, Shade = Tone.Base }, 2, 9);
        c.Thing(Icon, 48, 45, .6f);
    })
    { IsCutOut = true };

    /// <summary>The scene, with a ribbon at its foot for a caption.</summary>
    public Picture Wide(string name, float width, float height) => Placard.Of(name, width, height, Tone, c =>
    {
        Show(c, width, height - 96);
        Panels.Ribbon(c, new SKRect(48, height - 92, width - 48, height - 26), Tone);
    });

    /// <summary>A strip with the face at its left end and the icon at its right, and room for a caption between them.</summary>
    public Picture Strip(string name, float width, float height) => Placard.Of(name, width, height, Tone, c =>
    {
        Wallpaper.Draw(c, Tone, new SKRect(0, 0, width, height), height / 2, height / 2);
        c.At(height * .54f, height / 2, height / 128, () => Cast.Face(c, Host));
        if (HasRoomForIcon(width, height)) c.Shining(Icon, width - (height * .5f), height / 2, height / 150, 8);
    });

    public Caption OnWide(Words words, Picture wide) => new(words.InOneLine(), wide.Width / 2, wide.Height - 60, 38, wide.Width - 130, Tone);

    public Caption OnStrip(Words words, Picture strip)
    {
        float left = strip.Height, right = strip.Width - (HasRoomForIcon(strip.Width, strip.Height) ? strip.Height * .9f : 10);
        return new Caption(words, (left + right) / 2, (strip.Height / 2) - 2, strip.Height * .28f, right - left, Tone);
    }

    private static bool HasRoomForIcon(float width, float height) => width > 3.5f * height;

    private void Show(SKCanvas c, float width, float floor)
    {
        float scale = width / PlaceWidth;
        c.At(0, floor - (PlaceFloor * scale), scale, () => Place(c));
        c.At(width / 2, floor, 1, () => Play(c));
    }
}
