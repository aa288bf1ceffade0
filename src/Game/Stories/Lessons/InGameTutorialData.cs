namespace Game.Stories.Lessons;

/// <summary>A step of a lesson in a battle.</summary>
public sealed class InGameTutorialData
{
    public eFunction Function { get; init; }

    /// <summary>The first step waits for nothing.</summary>
    public eWaitType WaitType { get; init; }

    public float WaitTime { get; init; }

    public InGameTalkData TalkData { get; init; } = new();

    public IReadOnlyList<MaskData> MaskDatas { get; init; } = [];
}
