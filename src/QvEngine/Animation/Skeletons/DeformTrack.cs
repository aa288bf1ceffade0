namespace QvEngine.Animation.Skeletons;

/// <summary>
/// How far the points of a picture, a number of <see cref="SkeletonData.Looks"/>, move away from their places at rest: two numbers for
/// each point, in their order.
/// </summary>
internal readonly record struct DeformTrack(int Look, KeyTrack Keys);
