using LocalServer.People;
using QvApiModels.Chat.Enums;

namespace LocalServer.Chat;

/// <summary>
/// The small talk of made-up players, from Config/Chatter. Time is cut into turns with one exchange each; all exchanges of a language
/// come once before the first comes again, in another order each time.
/// </summary>
internal sealed class Chatter(string packageFolder)
{
    public const int MostVoices = 3;
    private const long LocalTurn = 6 * Calendar.Minute;
    private const long GroupTurn = 5 * Calendar.Hour;
    private const int TurnsRemembered = 6;

    /// <summary>Of them, enough have come as far as the chat.</summary>
    private const int Candidates = 100;
    private readonly Dictionary<string, string[][]> _exchanges = [];

    /// <param name="suited">Those of the crowd who may talk with each other, in their order.</param>
    public IEnumerable<(long At, long UserId, string Text)> Between(
        long after, long until, string channelId, LocalChannelCode language, LocalChannel? local, List<long> members, Func<IEnumerable<long>, IEnumerable<long>> suited)
    {
        string[][] exchanges = Read($"{(local == null ? "guild" : "town")}_{Tongues.Of(language).Talk}.txt");
        if (exchanges.Length == 0) yield break;
        long length = local is { } channel ? LocalTurn * channel.Number : GroupTurn;
        for (long turn = Math.Max(after / length, (until / length) - TurnsRemembered); turn <= until / length; turn++)
        {
            var dice = new SeededDice(channelId, turn);
            long at = (turn * length) + dice.Below(length / 2);

            // Shuffled by dice of their own: whoever joins must not change when something is said, or it is said again.
            List<long> voices = local == null ? new SeededDice(channelId, turn, 0).Shuffled(members) : [.. suited(PickSpeakers(language, dice)).Take(MostVoices)];
            if (voices.Count < MostVoices) continue;
            foreach (string line in ExchangeOf(turn, channelId, exchanges))
            {
                // A line begins with its speaker: A, B or C.
                if (at > after && at <= until) yield return (at, voices[line[0] - 'A'], line[2..].Trim());
                at += dice.Between(6, 25) * Calendar.Second;
            }
        }
    }

    /// <summary>Each half is mixed by itself: what ended one round must not open the next.</summary>
    private static string[] ExchangeOf(long turn, string channelId, string[][] exchanges)
    {
        int place = (int)(turn % exchanges.Length), half = exchanges.Length / 2;
        var dice = new SeededDice(channelId, turn / exchanges.Length);
        return place < half ? dice.Shuffled(exchanges[..half])[place] : dice.Shuffled(exchanges[half..])[place - half];
    }

    private static IEnumerable<long> PickSpeakers(LocalChannelCode language, Dice dice) =>
        Enumerable.Range(0, Candidates).Select(_ => Crowd.IdOf(dice.Pick(Nicknames.PlacesOf(language))));

    private string[][] Read(string name)
    {
        if (_exchanges.TryGetValue(name, out string[][]? known)) return known;
        string file = Path.Combine(packageFolder, "Config", "Chatter", name);
        return _exchanges[name] =
        [
            .. File.ReadLines(file).Where(line => line.Length > 0 && line[0] != '#')
                .Select(line => line.Split('|', StringSplitOptions.TrimEntries)),
        ];
    }
}
