using QvValues;

namespace QvEngine.Animation.Skeletons;

/// <summary>
/// A place on a bone that shows one attachment at a time: at rest the one with this number of <see cref="SkeletonData.Looks"/>, or
/// nothing (-1). A slot of light adds its colours to what lies below.
/// </summary>
internal readonly record struct Slot(string Name, int Bone, int Look, Color Color, bool IsLight);
