namespace Game.Stories.Lessons;

/// <summary>Who says what in town, and where they stand.</summary>
public sealed class OutGameTalkData : InGameTalkData
{
    public eSpinePos SpinePos { get; init; }
}
