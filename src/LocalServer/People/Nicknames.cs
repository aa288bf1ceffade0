using QvApiModels.Chat.Enums;

namespace LocalServer.People;

/// <summary>The names of the made-up players: no two alike, in the scripts of all languages.</summary>
internal static class Nicknames
{
    private static readonly List<(Tongue Tongue, string Name)> All = Mix(
        from tongue in Tongues.All.DistinctBy(tongue => tongue.Names).OrderBy(tongue => tongue != Tongues.Of(LocalChannelCode.EN))
        from words in tongue.Names
        from first in words.First.Split(' ')
        from second in words.Second.Split(' ')
        select (tongue, first + second));

    private static readonly Dictionary<(string, string)[], int[]> Places =
        Enumerable.Range(0, All.Count).GroupBy(place => All[place].Tongue.Names).ToDictionary(group => group.Key, group => group.ToArray());

    public static int Count => All.Count;

    public static string Of(int place) => All[place].Name;

    public static bool Has(string nickname) => All.Exists(known => known.Name.Equals(nickname, StringComparison.OrdinalIgnoreCase));

    /// <summary>The places of those whose names suit a language.</summary>
    public static IReadOnlyList<int> PlacesOf(LocalChannelCode language) => PlacesOf(Tongues.Of(language));

    public static IReadOnlyList<int> PlacesOf(Tongue tongue) => Places[tongue.Names];

    public static bool Suits(int place, Tongue tongue) => All[place].Tongue.Names == tongue.Names;

    /// <summary>Names that an update adds come behind the others, or everybody would be called otherwise after it.</summary>
    private static List<(Tongue Tongue, string Name)> Mix(IEnumerable<(Tongue Tongue, string Name)> names) =>
        [.. new SeededDice("nicknames").Shuffled(names.Take(Crowd.Size)), .. names.Skip(Crowd.Size)];
}
