using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Market;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Town;

namespace ContentBuilder.Figures;

/// <summary>
/// Everybody for whom a painter can ask by name. "Pip" is the hero with his sword, "pip" the customer who has left it at home.
/// A name that stands in a painter's code or data leads to its owner alone (<see cref="CodeReach"/>), so that a new hero paints no old
/// picture anew. Ask with the whole name: one that is put together from pieces is not seen.
/// </summary>
internal static class Troupe
{
    private static readonly Hero[] People = [.. Roster.All, .. Roster.Foes, .. Customers.All, .. Townsfolk.All];

    private static readonly ILookup<string, object> Everybody = People.Concat(Awakening.All).Select(static person => (person.Name, Owner: (object)person))
        .Concat(Bestiary.All.Select(static monster => (monster.Name, Owner: (object)monster)))
        .ToLookup(static entry => entry.Name, static entry => entry.Owner, StringComparer.OrdinalIgnoreCase);

    public static Hero? Person(string name) => Array.Find(People, person => person.Name == name);

    public static Hero Awakened(string name) => Awakening.All.First(hero => hero.Name == name);

    public static Monster Monster(string name) =>
        Array.Find(Bestiary.All, monster => monster.Name == name) ?? throw new ArgumentException($"nobody is called '{name}'", nameof(name));

    /// <summary>All who could be meant, in whatever form.</summary>
    public static IEnumerable<object> Called(string name) => Everybody[name.Replace('_', ' ')];
}
