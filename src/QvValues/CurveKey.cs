namespace QvValues;

/// <summary>A point of a <see cref="Curve"/> with the slopes before and after it.</summary>
public readonly record struct CurveKey(float Time, float Value, float InTangent, float OutTangent);
