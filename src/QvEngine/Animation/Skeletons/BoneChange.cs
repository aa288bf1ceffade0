namespace QvEngine.Animation.Skeletons;

/// <summary>What of a bone an animation changes.</summary>
internal enum BoneChange
{
    Move,
    Rotate,
    Scale,
    Shear,
}
