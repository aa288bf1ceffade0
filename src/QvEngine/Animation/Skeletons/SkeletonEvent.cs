namespace QvEngine.Animation.Skeletons;

/// <summary>Something that an animation reports when it reaches a time: a hit, a shot, a step.</summary>
public sealed record SkeletonEvent(float Time, string Name, int Int, float Float, string Text);
