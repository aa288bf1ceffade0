namespace QvEngine.Animation.Skeletons;

/// <summary>How much a point follows a bone.</summary>
internal readonly record struct BoneWeight(int Bone, float Weight);
