using System.Numerics;

namespace QvEngine.Animation.Skeletons;

/// <summary>Where the bones of a pose stand in the figure's space.</summary>
internal sealed class BoneMatrices
{
    private const float ToRadians = MathF.PI / 180;

    private Matrix3x2[] _bones = [];

    /// <summary>From each bone's own space to the figure's.</summary>
    public ReadOnlySpan<Matrix3x2> All => _bones;

    public void Read(SkeletonData data, Pose pose)
    {
        if (_bones.Length != data.Bones.Length) _bones = new Matrix3x2[data.Bones.Length];
        var changes = pose.Bones;
        for (int i = 0; i < _bones.Length; i++)
        {
            var change = changes.Slice(i * Pose.BoneWidth, Pose.BoneWidth);
            ref readonly var rest = ref data.LocalRest[i];
            var local = rest;
            if (change[2] != 0 || change[3] != 0 || change[4] != 0 || change[5] != 0 || change[6] != 0)
            {
                // What turns the bone happens in its own space, before it is put in its place.
                var (sinX, cosX) = MathF.SinCos((change[2] + change[5]) * ToRadians);
                var (sinY, cosY) = change[5] == change[6] ? (sinX, cosX) : MathF.SinCos((change[2] + change[6]) * ToRadians);
                float growX = 1 + change[3], growY = 1 + change[4];
                local = new Matrix3x2(cosX * growX, sinX * growX, -sinY * growY, cosY * growY, 0, 0) * rest;
            }

            local.M31 += change[0];
            local.M32 += change[1];
            int parent = data.Bones[i].Parent;
            _bones[i] = parent < 0 ? local : local * _bones[parent];
        }
    }
}
