using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>An advertisement for a package, in the shapes that the shop's views want. It has no words: a cream sheet is left for the screen to write on.</summary>
/// <param name="Tone">Of the ground.</param>
/// <param name="HeroNumber">Who presents the goods on pages and popups.</param>
/// <param name="Goods">Icons for a <see cref="Heap"/>.</param>
internal sealed record Poster(Tone Tone, int HeroNumber, string[] Goods)
{
    private const float PageWidth = 680, PageHeight = 820;

    /// <summary>What lies behind a list of packages.</summary>
    public static Picture Ground(string name, Tone tone) =>
        Framed($"packageshop_page_{name}_bg", PageWidth, PageHeight, tone, new SKPoint(PageWidth / 2, 60), static _ => { });

    public static Picture PickUp(int heroNumber) => new($"tavern_pickup_{1000 + heroNumber}id", 420, 130, c =>
    {
        Hero hero = HeroOf(heroNumber);
        Panels.Card(c, new SKRect(60, 26, 410, 100), Palette.Of(hero.Element), 30);
        for (int star = 0; star < 5; star++) c.At(158 + (star * 52), 61, .5f, () => Stars.Star(c, Palette.Yellow));
        c.At(66, 64, 1.15f, () => Likeness.Face(c, hero));
    })
    { IsCutOut = true };

    public Picture Page(string name) => Presented($"packageshop_page_{name}", PageWidth, PageHeight);

    public Picture Popup(string name) => Presented($"packageshop_trigger_popup_{name}", 620, 820);

    public Picture Row(string name) => Framed($"packageshop_page_{name}", 640, 210, Tone, new SKPoint(115, 105), c =>
    {
        c.At(116, 108, 1, () => Heap.Draw(c, Goods));
        Panels.Card(c, new SKRect(228, 16, 624, 188), Palette.Cream);
    });

    public Picture Column(string name) => Framed($"packageshop_page_{name}", 300, 640, Tone, new SKPoint(150, 130), c =>
    {
        c.At(150, 134, 1.3f, () => Heap.Draw(c, Goods));
        Panels.Card(c, new SKRect(16, 250, 284, 618), Palette.Cream);
    });

    private static Hero HeroOf(int number) => Roster.All.Single(hero => hero.Number == number);

    private static Picture Framed(string name, float width, float height, Tone tone, SKPoint sun, Action<SKCanvas> paint) => Placard.Of(name, width, height, tone, c =>
    {
        Wallpaper.Draw(c, tone, new SKRect(0, 0, width, height), sun.X, sun.Y);
        paint(c);
    });

    private Picture Presented(string name, float width, float height) => Framed(name, width, height, Tone, new SKPoint(width * .66f, 230), c =>
    {
        c.At(width * .23f, 356, 1.3f, () => Likeness.Whole(c, HeroOf(HeroNumber)));
        c.At(width * .69f, 250, 1.7f, () => Heap.Draw(c, Goods));
        Panels.Card(c, new SKRect(20, 384, width - 20, height - 26), Palette.Cream, 24);
    });
}
