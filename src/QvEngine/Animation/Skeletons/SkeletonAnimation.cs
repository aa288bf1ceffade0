namespace QvEngine.Animation.Skeletons;

/// <summary>A movement of a skeleton.</summary>
public sealed class SkeletonAnimation
{
    internal SkeletonAnimation(string name, float length) => (Name, Length) = (name, length);

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    /// <summary>What it reports, in the order of time.</summary>
    public IReadOnlyList<SkeletonEvent> Events { get; internal init; } = [];

    internal BoneTrack[] Bones { get; init; } = [];

    internal ColorTrack[] Colors { get; init; } = [];

    internal LookTrack[] Looks { get; init; } = [];

    internal OrderKey[] Orders { get; init; } = [];

    internal DeformTrack[] Deforms { get; init; } = [];
}
