using ContentBuilder.Scenes;

namespace ContentBuilder.Posters;

/// <summary>The pictures that the events' rows name. They have no words; the screens write them.</summary>
internal static class EventPosters
{
    private const float PopupHeight = 900;

    private static readonly string[] InPopups = ["welcome", "tales", "pantry", "kites"];
    private static readonly string[] OnThePage = ["first_steps", "partner", "cake", "fair", "comet", "find_way", "road", "busy_week", "league", "tea_time", "calendar"];
    private static readonly string[] BehindOthers = ["fair_shop", "comet_shop", "partner_bram", "partner_fern", "partner_sela"];

    public static IEnumerable<Picture> All =>
    [
        .. InPopups.Select(static name => TableauBook.All[name].Page($"event_bg_{name}", PopupHeight)),
        .. InPopups.Select(static name => TableauBook.All[name].Button($"event_side_{name}")),
        .. OnThePage.Concat(BehindOthers).Select(static name => TableauBook.All[name].Page($"event_bg_{name}")),
        .. OnThePage.Select(static name => TableauBook.All[name].Tab($"event_tab_{name}")),
        TableauBook.All["find_way"].Calm("event_bg_find_way_plain"),
    ];
}
