namespace Game.Stories.Lessons;

/// <summary>A step of a lesson in town.</summary>
public sealed class OutGameTutorialData
{
    public eFunction Function { get; init; }

    /// <summary>Seconds before the step. The first one waits for nothing.</summary>
    public float Delay { get; init; }

    public OutGameTalkData TalkData { get; init; } = new();

    public IReadOnlyList<MaskData> MaskDatas { get; init; } = [];

    public TutorialStoryData StoryData { get; init; } = new();
}
