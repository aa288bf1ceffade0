using ContentBuilder.Scenes;

namespace ContentBuilder.Posters;

/// <summary>The pictures that the events' rows name. They have no words; the screens write them.</summary>
internal static class EventPosters
{
    private static readonly string[] InPopups = ["welcome", "tales", "pantry", "kites"];
    private static readonly string[] OnThePage =
    [
        "first_steps", "partner", "cake", "fair", "comet", "find_way", "road", "busy_week", "league", "clouds", "forge", "lodge", "tea_time", "calendar",
    ];

    public static IEnumerable<Picture> All =>
    [
        .. EventPages.All,
        .. InPopups.Select(static name => TableauBook.All[name].Button($"event_side_{name}")),
        .. OnThePage.Select(static name => TableauBook.All[name].Tab($"event_tab_{name}")),
    ];
}
