using System.Text.Json;
using System.Text.Json.Nodes;

namespace LocalServer.Storage;

/// <summary>
/// Takes the players' file back from a date that never was. When the game was played with the machine's clock a year ahead and the clock is put
/// right, everything that happened meanwhile is kept, but as if it had happened in the last days: or the next daily reward would be a year away.
/// </summary>
internal static class FalseDate
{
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
        if (lead < FarAhead || now < last.BeforeLeap || now < gameMadeAt) return;

        options.LogError($"The game's date was {last.Now:d}, which is wrong. It goes on from today's.");
        new Copies(options.DatabaseFile).KeepDay(database);

        // Whole weeks, so that each day remains the weekday that it was.
        long back = ((lead / Calendar.Week) + 1) * Calendar.Week;
        database.MoveBack(document => Move(document, "", now + (lead / 2), back), now + (lead / 2), back, new ClockReading(now, now, last.BeforeLeap));
    }

    private static void Move(JsonNode? node, string name, long after, long back)
    {
        switch (node)
        {
            case JsonObject members:
                // A map of times has ids for its names.
                foreach ((string member, JsonNode? value) in members.ToList())
                    Move(value, char.IsAsciiDigit(member[0]) ? name : member, after, back);
                break;
            case JsonArray entries:
                foreach (JsonNode? entry in entries.ToList()) Move(entry, name, after, back);
                break;
            case JsonValue value when value.GetValueKind() == JsonValueKind.Number && value.TryGetValue(out long number) && UnitOf(name, number) is var unit and > 0:
                if (number * unit > after) value.ReplaceWith(number - (back / unit));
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
