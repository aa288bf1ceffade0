using Game.Ui.Pages;

namespace Game.Stories.Lessons;

/// <summary>Who says what in town, and where they stand.</summary>
public sealed class OutGameTalkData : InGameTalkData
{
    public eSpinePos SpinePos { get; init; }

    /// <summary>The page about which it is said. A lesson waits for it to open.</summary>
    public PageId Page { get; init; }
}
