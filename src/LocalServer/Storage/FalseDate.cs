using System.Text.Json;
using System.Text.Json.Nodes;

namespace LocalServer.Storage;

/// <summary>
/// Takes the players' file back from a date that never was. When the game was played with the machine's clock weeks or years ahead and the clock is
/// put right, everything that happened meanwhile is kept, but as if it had happened in the last days: or the next daily reward would be as far away,
/// and what was bought for a month would be over.
/// </summary>
internal static class FalseDate
{
    /// <summary>What a clock can be off by without harm. Less than that, the game goes on from where it was (see <see cref="GameClock"/>).</summary>
    public const long Leap = Calendar.Week;

    /// <summary>More than anything that is stored lies in the future, such as the end of a mail.</summary>
    public const long FarAhead = 200 * Calendar.Day;

    private static readonly string[] EndingsOfTimes = ["At", "Until", "Time", "Since", "Start", "From", "dt"];
    private static readonly string[] EndingsOfDays = ["Day", "Last"];

    /// <summary>To be called before anything is read. The machine's clock is not believed when it shows a time before the game was made, or before the leap.</summary>
    public static void Leave(Database database, ServerOptions options)
    {
        ClockReading last = database.ReadClock();
        long now = options.Clock.GetUtcNow().ToUnixTimeMilliseconds(), lead = last.Game - now;
        long gameMadeAt = new DateTimeOffset(Directory.GetLastWriteTimeUtc(options.PackageFolder)).ToUnixTimeMilliseconds();
        if (lead < Leap || now < last.BeforeLeap || now < gameMadeAt) return;

        // A time in the future is a false one, unless it was there before, such as the end of a subscription. Without the copy only the distance tells.
        var copies = new Copies(options.DatabaseFile);
        HashSet<(string, string, string, long)>? known = TimesBefore(copies, now);
        if (known == null && lead < FarAhead) return;
        long after = known == null ? now + (lead / 2) : now;

        options.LogError($"The game's date was {last.Now:d}, which is wrong. It goes on from today's.");
        copies.KeepDay(database);

        // Whole weeks, so that each day remains the weekday that it was.
        long back = ((lead / Calendar.Week) + 1) * Calendar.Week;
        database.MoveBack(MoveTimes, after, back, new ClockReading(now, now, last.BeforeLeap));

        void MoveTimes(string kind, string key, JsonObject document) => Visit(document, "", (name, number, value) =>
        {
            long unit = UnitOf(name, number);
            if (unit > 0 && number * unit > after && known?.Contains((kind, key, name, number)) != true) value.ReplaceWith(number - (back / unit));
        });
    }

    /// <summary>All numbers from before the leap, with where they stood. Null when there was no leap over today, so that perhaps today is the false date.</summary>
    private static HashSet<(string Kind, string Key, string Name, long Number)>? TimesBefore(Copies copies, long now)
    {
        using Database? copy = copies.OpenLeap();
        if (copy?.ReadClock() is not { } leap || now < leap.Game || now >= leap.Machine) return null;
        HashSet<(string, string, string, long)> times = [];
        foreach ((string kind, string key, JsonObject document) in copy.ReadAll()) Visit(document, "", (name, number, _) => times.Add((kind, key, name, number)));
        return times;
    }

    private static void Visit(JsonNode? node, string name, Action<string, long, JsonValue> visit)
    {
        switch (node)
        {
            case JsonObject members:
                // A map of times has ids for its names.
                foreach ((string member, JsonNode? value) in members.ToList())
                    Visit(value, char.IsAsciiDigit(member[0]) ? name : member, visit);
                break;
            case JsonArray entries:
                foreach (JsonNode? entry in entries.ToList()) Visit(entry, name, visit);
                break;
            case JsonValue value when value.GetValueKind() == JsonValueKind.Number && value.TryGetValue(out long number):
                visit(name, number, value);
                break;
        }
    }

    /// <summary>How many milliseconds one of the number is: 0 when it is no time.</summary>
    private static long UnitOf(string name, long number)
    {
        if (EndsWith(EndingsOfDays)) return number < int.MaxValue ? Calendar.Day : 0;
        if (EndsWith(["Week"])) return Calendar.Week;
        if (!EndsWith(EndingsOfTimes)) return 0;
        return number < uint.MaxValue ? Calendar.Second : 1;

        bool EndsWith(string[] endings) => Array.Exists(endings, ending => name.EndsWith(ending, StringComparison.Ordinal));
    }
}
