using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>An advertisement for a package, in the shapes that the shop's views want. It has no words: the screen lays its own cards over the free part.</summary>
/// <param name="Tone">Of the ground.</param>
/// <param name="Hero">Who presents the goods on pages and popups.</param>
/// <param name="Goods">Icons for a <see cref="Heap"/>.</param>
internal sealed record Poster(Tone Tone, string Hero, string[] Goods)
{
    /// <summary>How much is seen of a page or popup above what the screen lays over it.</summary>
    public float Room { get; init; } = 424;

    private const float PageWidth = 684, PageHeight = 880;

    /// <summary>What lies behind a list of packages.</summary>
    public static Picture Ground(string name, Tone tone, float height = PageHeight) =>
        Framed($"packageshop_page_{name}_bg", PageWidth, height, tone, new SKPoint(PageWidth / 2, 60), static _ => { });

    public static Picture PickUp(Hero hero) => new($"tavern_pickup_{1000 + hero.Number}id", 420, 130, c =>
    {
        Panels.Card(c, new SKRect(60, 26, 410, 100), Palette.Of(hero.Element), 30);
        for (int star = 0; star < 5; star++) c.At(158 + (star * 52), 61, .5f, () => Stars.Star(c, Palette.Yellow));
        c.At(66, 64, 1.15f, () => Likeness.Face(c, hero));
    })
    { IsCutOut = true };

    public Picture Page(string name) => Presented($"packageshop_page_{name}", PageWidth, PageHeight);

    public Picture Popup(string name) => Presented($"packageshop_trigger_popup_{name}", 664, 880);

    public Picture Row(string name) => Framed($"packageshop_page_{name}", 656, 272, Tone, new SKPoint(112, 116), c =>
    {
        c.At(114, 130, 1.12f, () => Heap.Draw(c, Goods));
    });

    public Picture Column(string name) => Framed($"packageshop_page_{name}", 216, 800, Tone, new SKPoint(108, 130), c =>
    {
        c.At(108, 136, 1.05f, () => Heap.Draw(c, Goods));
    });

    private static Picture Framed(string name, float width, float height, Tone tone, SKPoint sun, Action<SKCanvas> paint) => Placard.Of(name, width, height, tone, c =>
    {
        Wallpaper.Draw(c, tone, new SKRect(0, 0, width, height), sun.X, sun.Y);
        paint(c);
    });

    private Picture Presented(string name, float width, float height) => Framed(name, width, height, Tone, new SKPoint(width * .66f, 230), c =>
    {
        float size = Room / 424;
        c.At(width * .25f, Room, 1.72f * size, () => Cast.Alone(c, Hero));
        c.At(width * .69f, 262 * size, 1.95f * size, () => Heap.Draw(c, Goods));
    });
}
