using ContentBuilder.Figures;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Town;

namespace ContentBuilder.Atlases;

/// <summary>The faces of all who can speak in a story, for the library's list of who appears.</summary>
internal static class SpeakerSprites
{
    private const int Size = 80;

    public static IEnumerable<Sprite> All() =>
    [
        .. Townsfolk.All.Concat(Roster.All).Concat(Roster.Foes).Select(static person => Sprite.Icon(Name(person.Name), Size, c => Likeness.Face(c, person))),
        .. Bestiary.All.Select(static monster => Sprite.Icon(Name(monster.Name), Size, c => Likeness.Face(c, monster))),
    ];

    private static string Name(string speaker) => "speaker_" + speaker.Replace(" ", "", StringComparison.Ordinal).ToLowerInvariant();
}
