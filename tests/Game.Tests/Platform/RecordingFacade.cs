using System.Collections;
using System.Globalization;
using Game.Platform.Bridge;

namespace Game.Tests.Platform;

/// <summary>A platform that notes each call as one line and answers what the test has prepared.</summary>
internal sealed class RecordingFacade : IZLFacade
{
    public List<string> Calls { get; } = [];

    public Dictionary<string, object?> Results { get; } = new() { ["purchase"] = true, ["getAdvertisingID"] = "ad", ["isAdvertiseTerm"] = true, ["isAdvertiseNightTerm"] = false, ["isLocalPushAllow"] = true };

    /// <summary>The id under which the last caller waits for its answer.</summary>
    public string LastId { get; private set; } = "";

    public object? Call(string method, params object?[] arguments)
    {
        if (arguments.OfType<string>().FirstOrDefault(static text => Guid.TryParse(text, out _)) is { } id) LastId = id;
        Calls.Add($"{method}({string.Join(", ", arguments.Select(Write))})");
        return Results.GetValueOrDefault(method);
    }

    private static string Write(object? argument) => argument switch
    {
        null => "null",
        string text when Guid.TryParse(text, out _) => "id",
        string text => text,
        IDictionary map => "{" + string.Join(" ", map.Keys.Cast<string>()) + "}",
        IEnumerable list => "[" + string.Join(" ", list.Cast<object>()) + "]",
        _ => Convert.ToString(argument, CultureInfo.InvariantCulture)!,
    };
}
