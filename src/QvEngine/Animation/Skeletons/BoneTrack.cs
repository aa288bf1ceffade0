namespace QvEngine.Animation.Skeletons;

/// <summary>The keys of one bone, as differences from rest, so that figures of another build can share them.</summary>
internal readonly record struct BoneTrack(int Bone, BoneChange Change, KeyTrack Keys);
