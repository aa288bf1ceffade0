using ContentBuilder.Figures;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Scenes;

namespace ContentBuilder.Illustrations;

/// <summary>What the game gets of the album, under the names by which its screens ask.</summary>
internal static class IllustrationBook
{
    /// <summary>Pixels for each unit of a skeleton: sharp in a window of twice the canvas. With more, its parts would not fit on one page.</summary>
    private const float Density = 2;

    /// <summary>A skeleton for each form of a hero, which breathes and talks.</summary>
    public static IEnumerable<Figure> Figures => Album.All.Select(static picture => new Figure(Path(picture), picture.Id + picture.Form, () => Album.Alive(picture))
    {
        Density = Density,
        Title = picture.Name,
        Color = picture.Element,
    });

    /// <summary>The bands for the skills. An awakened hero has the same, and so has one in a costume.</summary>
    public static IEnumerable<Picture> CutIns =>
        from hero in Album.All
        where hero is { CutIn: not null, Form: "normal" }
        select new Picture($"Textures/Unit/Skill/{hero.Id}_skill_illust", CutIn.Width, CutIn.Height, c => CutInPainter.Paint(c, hero))
        {
            IsCutOut = true,
        };

    public static bool Has(Hero hero, string form) => Album.All.Any(picture => picture.Name == hero.Name && picture.Form == form);

    private static string Path(Illustration picture)
    {
        var sitter = Roster.All.Concat(Roster.Foes).Select(static hero => (hero.Name, hero.Role, hero.Number))
            .Concat(Bestiary.All.Select(static monster => (monster.Name, monster.Role, Number: FigureBook.FirstMonster + monster.Number)))
            .SingleOrDefault(sitter => sitter.Name == picture.Name);
        if (sitter.Name == null) throw new InvalidOperationException($"The album has a picture of '{picture.Name}', whom neither Roster.cs nor Bestiary.cs knows");
        return FigureBook.Unit(sitter.Role, sitter.Number, picture.Name, picture.Form, "illust");
    }
}
