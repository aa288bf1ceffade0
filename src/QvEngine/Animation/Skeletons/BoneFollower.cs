namespace QvEngine.Animation.Skeletons;

/// <summary>Keeps its object on a bone of a figure: a weapon's glow, a bubble over the head.</summary>
public sealed class BoneFollower : Component
{
    public SkeletonGraphic? Figure { get; set; }

    public string Bone { get; set; } = "";

    /// <summary>Whether it turns with the bone too.</summary>
    public bool Turns { get; set; }

    /// <summary>Goes to the bone at once, not only at the end of the frame.</summary>
    public void Follow()
    {
        if (Figure == null || !Figure.HasBone(Bone)) return;
        var bone = Figure.BoneMatrix(Bone) * Figure.Transform.WorldMatrix;
        Transform.Position = bone.Translation;
        if (!Turns) return;
        float above = GameObject.Parent is { } parent ? Angle(parent.Transform.WorldMatrix) : 0;
        Transform.Rotation = Angle(bone) - above;
    }

    /// <inheritdoc />
    protected internal override void OnShown() => Follow();

    /// <inheritdoc />
    protected internal override void OnLateFrame() => Follow();

    private static float Angle(in System.Numerics.Matrix3x2 matrix) => MathF.Atan2(matrix.M12, matrix.M11) * (180 / MathF.PI);
}
