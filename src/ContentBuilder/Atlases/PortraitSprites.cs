using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>
/// Heroes and monsters for cards ("li"), for slots ("mi") and as a player's picture. Only the last has a ground: cards and slots bring their own.
/// </summary>
internal static class PortraitSprites
{
    private const int FirstMonster = 100;
    private const float Slot = 100, Thumbnail = 128;

    public static IEnumerable<Sprite> All() =>
    [
        .. Roster.All.SelectMany(OfHero),
        .. Roster.Foes.Select(static foe => Cropped($"u{foe.Number:000}_mi_sd", Slot, Slot, c => Head(c, foe, Slot / 2, 52, .66f))),
        .. Bestiary.All.Select(OfMonster),
        Cropped("user_unknown_thumbnail_illust", Thumbnail, Thumbnail, static c =>
        {
            Frames.Ground(c, SKRect.Create(Thumbnail, Thumbnail), Palette.Stone);
            c.At(Thumbnail / 2, 74, 1.1f, () => SocialIcons.Person(c, Palette.Stone));
        }),
    ];

    private static IEnumerable<Sprite> OfHero(Hero hero) =>
    [
        Cropped($"u{hero.Number:000}_li_illust", 130, 170, c => Head(c, hero, 65, 86, .8f)),
        Cropped($"u{hero.Number:000}_mi_illust", Slot, Slot, c => Head(c, hero, Slot / 2, 52, .66f)),
        Cropped($"u{hero.Number:000}_thumbnail_illust", Thumbnail, Thumbnail, c =>
        {
            Frames.Ground(c, SKRect.Create(Thumbnail, Thumbnail), Palette.Of(hero.Element));
            Head(c, hero, Thumbnail / 2, 66, .84f);
        }),
    ];

    private static Sprite OfMonster(Monster monster) => Cropped($"u{FirstMonster + monster.Number:000}_mi_sd", Slot, Slot, c =>
        c.At(Slot / 2, Slot + 2, 96 / MathF.Max(monster.Size.Height, monster.Size.Width) / monster.Grow, () => Likeness.Whole(c, monster)));

    private static void Head(SKCanvas c, Hero hero, float x, float y, float scale) => c.At(x, y, scale, () => Likeness.FromTheFace(c, hero));

    private static Sprite Cropped(string name, float width, float height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        using var window = Shape.Box(1, 1, width - 2, height - 2, 14);
        c.Inside(window, () => paint(c));
    });
}
