namespace QvEngine.Animation.Skeletons;

/// <summary>
/// What a slot shows from which time on: numbers of <see cref="SkeletonData.Looks"/>, or -1 for nothing. Before the first time it shows
/// what it did without the animation.
/// </summary>
internal readonly record struct LookTrack(int Slot, float[] Times, int[] Looks);
