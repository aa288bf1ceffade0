using QvApiModels.Chat.Enums;

namespace LocalServer.Chat;

/// <summary>One of the open channels of a language. The lower its number, the more is said in it.</summary>
internal readonly record struct LocalChannel(LocalChannelCode Code, int Number)
{
    public const int PerLanguage = 3;

    public static IReadOnlyList<LocalChannel> All { get; } =
        [.. Enum.GetValues<LocalChannelCode>().SelectMany(code => Enumerable.Range(1, PerLanguage).Select(number => new LocalChannel(code, number)))];

    public string Id { get; } = $"local-{Code}-{Number}";

    public static LocalChannel? Find(string? id) => All.Where(channel => channel.Id == id).Cast<LocalChannel?>().FirstOrDefault();
}
